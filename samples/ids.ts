/** An identifier of the usual form that is the same at every start. */
export const sampleId = (kind: number, number: number) =>
  `${String(kind).padStart(8, '0')}-0000-4000-8000-${String(number).padStart(12, '0')}`;
