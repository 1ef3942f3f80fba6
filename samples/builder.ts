/** Makes a new record at each call, with the caller's fields laid over its top-level ones. */
export const builder =
  <T extends object>(defaults: () => T) =>
  (overrides?: Partial<T>): T => ({ ...defaults(), ...overrides });
