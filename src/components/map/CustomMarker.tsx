/** The pin of an address on a map. */
export function CustomMarker(_: { selected?: boolean }) {
  return null;
}
