/** The name of one pack, from the words that say what it holds: "Caja con 4 latas" gives "caja". */
export const computeSingleDisplayUnit = (displayEquivalence?: string) =>
  displayEquivalence ? displayEquivalence.toLowerCase().replace(/\d/g, '').trim().split(/\s/)[0]! : 'display';

/** The name of several packs; unlike the singular it has no accents: "Botellón 1 L" gives "botellones". */
export function computeManyDisplayUnit(displayEquivalence?: string) {
  if (!displayEquivalence) return 'displays';
  const single = computeSingleDisplayUnit(displayEquivalence.normalize('NFD').replace(/\p{M}/gu, ''));
  return /[aeiouy]$/.test(single) ? `${single}s` : `${single}es`;
}
