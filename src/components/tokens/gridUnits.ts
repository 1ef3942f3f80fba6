/** Spacing, sizes and corners are multiples of 8 points. */
export const gridUnits = (n: number) => n * 8;
