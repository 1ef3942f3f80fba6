/** An address below a service's base address. Only `path` makes one, so no value reaches a request unencoded. */
export class Path {
  constructor(readonly text: string) {}
}

type Value = string | number | boolean;

/** These stay readable: they have no meaning of their own where they stand. */
const inSegment = (value: Value) => encodeURIComponent(value).replace(/%(?:2B|3A|40|2C|3B|3D)/g, decodeURIComponent);
const inQuery = (value: Value) => encodeURIComponent(value).replace(/%(?:3A|40|2C)/g, decodeURIComponent);

/** path`/products/${id}`: the values arrive whole and cannot lead elsewhere. */
export function path(texts: TemplateStringsArray, ...values: Value[]): Path {
  const text = texts.reduce((address, next, index) => {
    const value = values[index - 1]!;
    return address + (address.includes('?') ? inQuery(value) : inSegment(value)) + next;
  });
  if (
    text
      .split('?')[0]!
      .split('/')
      .some((segment) => segment === '.' || segment === '..')
  ) {
    throw new Error('A value may not be a step to another folder');
  }
  return new Path(text);
}

export type Query = Record<string, Value | undefined | null>;

/** The address below the base, with exactly one slash between them; absent query values are left out. */
export function join(baseUrl: string, { text }: Path, query: Query = {}) {
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    value === undefined || value === null ? [] : [`${encodeURIComponent(name)}=${inQuery(value)}`],
  );
  const address = `${baseUrl.replace(/\/+$/, '')}/${text.replace(/^\/+/, '')}`;
  return pairs.length ? `${address}${address.includes('?') ? '&' : '?'}${pairs.join('&')}` : address;
}
