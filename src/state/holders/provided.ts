/** What a context holds. Outside its provider that is nothing, a fault of ours that is told by `complaint`. */
export function provided<T>(value: T | undefined, complaint: string) {
  if (value === undefined) throw new Error(complaint);
  return value;
}
