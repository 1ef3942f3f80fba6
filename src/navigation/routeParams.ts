import type { AccountRouteParams } from './accountFlows';
import type { CheckoutRouteParams } from './basketCheckoutFlow';
import type { FinancingRouteParams } from './financingFlows';
import type { HomeRouteParams } from './homeFlows';
import type { OrderRouteParams } from './orderFlows';
import type { RootRouteParams } from './rootFlow';
import type { SaleRouteParams } from './saleFlows';
import type { ServiceRouteParams } from './serviceAndChargesFlow';
import type { SignInRouteParams } from './signInFlows';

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
