/** Drawings that move, in the Lottie format. */
const still = (k: unknown) => ({ a: 0, k });
const transform = (p: object = still([0, 0])) => ({ p, a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) });
const group = (it: object[], position?: object) => ({ ty: 'gr', it: [...it, { ty: 'tr', ...transform(position) }] });
const grey = (level: number) => [level / 255, level / 255, level / 255];
const fill = (level: number) => ({ ty: 'fl', c: still([...grey(level), 1]), o: still(100), r: 1 });
const drawing = (nm: string, [w, h]: number[], fr: number, op: number, layers: object[]) => ({
  v: '5.7.4', nm, w, h, fr, ip: 0, op, ddd: 0, assets: [],
  layers: layers.map((layer, index) => ({ ind: index + 1, ty: 4, nm, sr: 1, ip: 0, op, st: 0, ks: transform(), ...layer })),
});
const block = (x: number, y: number, w: number, h: number, radius = 8) => ({ ty: 'rc', d: 1, s: still([w, h]), p: still([x + w / 2, y + h / 2]), r: still(radius) });
const rows = (count: number, top: number) => Array.from({ length: count }, (_, row) => block(16, top + 72 * row, 328, 64));

/** A darker band sweeps across the blocks, which are its matte. */
function skeleton(blocks: object[]) {
  const shades = [0xf5, 0xe3, 0xd1, 0xe3, 0xf5].flatMap((level, stop) => [stop / 4, ...grey(level)]);
  const opacities = [0, 0.25, 0.5, 0.25, 0].flatMap((opacity, stop) => [stop / 4, opacity]);
  const gradient = { ty: 'gf', t: 1, r: 1, o: still(100), s: still([-400, 0]), e: still([400, 0]), g: { p: 5, k: still([...shades, ...opacities]) } };
  const sweep = { a: 1, k: [{ t: 0, s: [-251, 0], o: { x: 0.333, y: 0 }, i: { x: 0.667, y: 1 } }, { t: 60, s: [619, 0] }] };
  return drawing('cash flow vectors', [360, 640], 29.97, 60, [
    { td: 1, shapes: [group([block(16, 75, 242, 24), ...blocks, fill(0xf1)])] },
    { tt: 1, shapes: [group([block(-400, 0, 800, 640, 0), gradient], sweep), group([block(0, 0, 360, 640, 0), fill(0xf5)])] },
  ]);
}

export const SubcategoryLoaderAnimation = skeleton(rows(7, 114));
export const WithFeaturedLoaderAnimation = skeleton([block(16, 114, 328, 48), block(16, 178, 70, 16), ...[16, 120, 224].map((x) => block(x, 210, 96, 96)), block(16, 322, 156, 16), ...rows(4, 346)]);
export const WithoutFeaturedLoaderAnimation = skeleton([block(16, 114, 328, 48), block(16, 178, 156, 16), ...rows(6, 202)]);

/** A white ring that runs out over its track. */
export function countdownRing(seconds: number, trackColor: string) {
  const circle = { ty: 'el', d: 1, s: still([27, 27]), p: still([15, 15]) };
  const stroke = (color: number[]) => ({ ty: 'st', c: still([...color, 1]), o: still(100), w: still(3), lc: 2, lj: 2 });
  const e = { a: 1, k: [{ t: 0, s: [100], o: { x: [0], y: [0] }, i: { x: [1], y: [1] } }, { t: seconds * 30, s: [0] }] };
  return drawing('countdown', [30, 30], 30, seconds * 30, [
    { shapes: [group([circle, { ty: 'tm', m: 1, s: still(0), e, o: still(0) }, stroke([1, 1, 1])])] },
    { shapes: [group([circle, stroke([1, 3, 5].map((at) => parseInt(trackColor.slice(at, at + 2), 16) / 255))])] },
  ]);
}
