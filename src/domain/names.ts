/** An enumeration whose values equal their names: each name stands once. */
export const names = <const N extends string>(...all: N[]) =>
  Object.freeze(Object.fromEntries(all.map((name) => [name, name]))) as { readonly [K in N]: K };

/** Whether a value from outside is one of the texts of an enumeration. */
export const isOneOf = <V extends string>(enumeration: Readonly<Record<string, V>>, value: unknown): value is V =>
  Object.values<unknown>(enumeration).includes(value);
