import type { ParamsArgument, RouteParams, WithoutRequiredParams } from './routeParams';

/** What a flow needs of the screen toolkit's handle: every action is answered from the calling screen outward. */
export interface NavigationHandle {
  navigate(name: string, params: object, options: { pop: boolean; merge?: boolean }): void;
  reset(state: { index: number; routes: { name: string; params: object }[] }): void;
  popToTop(): void;
  goBack(): void;
  canGoBack(): boolean;
}

export class BaseNative {
  constructor(protected readonly navigation: NavigationHandle) {}

  /** Returns to the route where it is already open, with the new params; else opens it. */
  navigate(route: string, params: object = {}) {
    // Where the params name a screen inside the route, the toolkit reads the same wish for it from them.
    const isNested = 'screen' in params && Boolean(params.screen);
    this.navigation.navigate(route, isNested ? { ...params, pop: true } : params, { pop: true });
  }

  /** The same, with the new params laid over those that the open route holds. */
  navigateMerging(route: string, params: object) {
    this.navigation.navigate(route, params, { pop: true, merge: true });
  }

  resetTo(route: string, params: object = {}) {
    this.navigation.reset({ index: 0, routes: [{ name: route, params }] });
  }

  popToTop() {
    this.navigation.popToTop();
  }

  goBack() {
    this.navigation.goBack();
  }

  canGoBack() {
    return this.navigation.canGoBack();
  }
}

type Step<Args extends unknown[], Result> = (...args: Args) => (base: BaseNative) => Result;

// Each step has arguments of its own.
type Steps = Record<string, Step<any[], unknown>>;

/** The named steps that a table of steps offers. */
export type Flow<S extends Steps> = {
  [Name in keyof S]: (...args: Parameters<S[Name]>) => ReturnType<ReturnType<S[Name]>>;
};

/** Steps without arguments drop whatever they are called with: a button may hand them its touch. */
export const navigate =
  <R extends string>(route: WithoutRequiredParams<R>) =>
  () =>
  (base: BaseNative) =>
    base.navigate(route);
export const resetTo =
  <R extends string>(route: WithoutRequiredParams<R>) =>
  () =>
  (base: BaseNative) =>
    base.resetTo(route);

/** Steps whose argument becomes the route's params. */
export const navigateWith =
  <R extends keyof RouteParams>(route: R) =>
  (...[params]: ParamsArgument<R>) =>
  (base: BaseNative) =>
    base.navigate(route, params);
export const resetWith =
  <R extends keyof RouteParams>(route: R) =>
  (...[params]: ParamsArgument<R>) =>
  (base: BaseNative) =>
    base.resetTo(route, params);

export const navigateMerging =
  <R extends keyof RouteParams>(route: R) =>
  (params: Partial<RouteParams[R]>) =>
  (base: BaseNative) =>
    base.navigateMerging(route, params);

export const goBack = () => (base: BaseNative) => base.goBack();
export const popToTop = () => (base: BaseNative) => base.popToTop();

/** A class whose objects take the steps of a table. The steps may be handed on by themselves. */
export function flow<S extends Steps>(steps: S) {
  class StepsNative extends BaseNative {
    constructor(navigation: NavigationHandle) {
      super(navigation);
      for (const name of Object.keys(steps)) {
        Object.defineProperty(this, name, {
          value: (...args: unknown[]) => steps[name]!(...args)(this),
          enumerable: true,
        });
      }
    }
  }
  return StepsNative as new (navigation: NavigationHandle) => BaseNative & Flow<S>;
}

/** A class with the same steps that go nowhere, for screens shown on their own. */
export function silent<S extends Steps>(steps: S) {
  class StepsFake {
    constructor() {
      Object.assign(this, Object.fromEntries(Object.keys(steps).map((name) => [name, () => undefined])));
    }
  }
  return StepsFake as new () => Flow<S>;
}
