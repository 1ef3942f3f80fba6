import type { AccountRouteParams } from './accountParams';
import type { CheckoutRouteParams } from './checkoutParams';
import type { FinancingRouteParams } from './financingParams';
import type { HomeRouteParams } from './homeParams';
import type { OrderRouteParams } from './orderParams';
import type { RootRouteParams } from './rootParams';
import type { SaleRouteParams } from './saleParams';
import type { ServiceRouteParams } from './serviceParams';
import type { SignInRouteParams } from './signInParams';

/** By route name, what a route is opened with. The step that opens it and the screen that reads it both go by this. */
export interface RouteParams
  extends
    AccountRouteParams,
    CheckoutRouteParams,
    FinancingRouteParams,
    HomeRouteParams,
    OrderRouteParams,
    RootRouteParams,
    SaleRouteParams,
    ServiceRouteParams,
    SignInRouteParams {}

type IsOptional<R extends keyof RouteParams> = Partial<RouteParams[R]> extends RouteParams[R] ? true : false;

export type ParamsArgument<R extends keyof RouteParams> =
  IsOptional<R> extends true ? [params?: RouteParams[R]] : [params: RouteParams[R]];

export type WithoutRequiredParams<R extends string> = R extends keyof RouteParams
  ? IsOptional<R> extends true
    ? R
    : never
  : R;
