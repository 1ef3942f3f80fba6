/** Rows of so many items; the last one holds what is left. */
export const splitArrayInArraysOfLength = <T>(length: number, list: T[]): T[][] =>
  length <= 0
    ? [list]
    : Array.from({ length: Math.ceil(list.length / length) }, (_, row) => list.slice(row * length, (row + 1) * length));
