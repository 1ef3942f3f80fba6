/** What the page around the phone and the walks may ask of the application. */
export interface TryingHandle {
  /** Opens a screen by the route names that lead to it from the root. */
  open(path: string[], params?: object): void;
  /** Does what Android's back key does, short of closing the application. */
  back(): void;
  /** The name of the route in front. */
  route(): string | undefined;
}
