/** A guess at the first ten characters of a tax identifier, for its owner to correct. The date reads "05/03/1990". */
export const calculateRFC = (paternal: string, maternal: string, names: string, dateText: string) =>
  (paternal.slice(0, 2) + maternal.charAt(0) + names.charAt(0)).toUpperCase() +
  dateText.split('/').reverse().join('').slice(2, dateText.length);
