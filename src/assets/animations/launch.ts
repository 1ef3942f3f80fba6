/* A shop opens: the house of the logo rises, its awning comes down. In the Lottie format. */

type Point = [number, number];

const fixed = <V>(k: V) => ({ a: 0, k });
/** Moves from one value to the next, gently, and stays. */
const moving = (...steps: { at: number; to: number[] }[]) => ({
  a: 1,
  k: steps.map(({ at, to }) => ({ t: at, s: to, i: { x: [0.3], y: [1] }, o: { x: [0.4], y: [0] } })),
});

const group = (...it: object[]) => ({
  ty: 'gr',
  it: [...it, { ty: 'tr', p: fixed([0, 0]), a: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0), o: fixed(100) }],
});
const fill = (red: number, green: number, blue: number) => ({ ty: 'fl', c: fixed([red, green, blue, 1]), o: fixed(100) });
const white = fill(1, 1, 1);
const sky = fill(0.8, 0.91, 1);
const brand = fill(0.008, 0.467, 0.851);
const sun = fill(0.988, 0.831, 0.039);

const box = (center: Point, size: Point, corner = 0) => ({ ty: 'rc', d: 1, p: fixed(center), s: fixed(size), r: fixed(corner) });
const disc = (center: Point, size: number) => ({ ty: 'el', d: 1, p: fixed(center), s: fixed([size, size]) });
const polygon = (...v: Point[]) => {
  const straight = v.map(() => [0, 0]);
  return { ty: 'sh', ks: fixed({ c: true, v, i: straight, o: straight }) };
};

/** Points of the animation to one of the logo. */
const SCALE = 3.6;

/** Drawn in the logo's measures, around the foot of what rises or the top of what comes down. */
const layer = (name: string, y: number, heights: { at: number; to: number }[], shapes: object[]) => ({
  ddd: 0,
  ty: 4,
  nm: name,
  sr: 1,
  ip: 0,
  op: 90,
  st: 0,
  bm: 0,
  ao: 0,
  ks: {
    o: fixed(100),
    r: fixed(0),
    a: fixed([16, y, 0]),
    p: fixed([180, 180 + (y - 16) * SCALE, 0]),
    s: moving(...heights.map(({ at, to }) => ({ at, to: [100 * SCALE, to * SCALE, 100] }))),
  },
  shapes,
});

/** Its upper and its lower left corner, 4.5 and 7 wide. */
const stripe = (top: number, foot: number) => [
  disc([foot + 3.5, 15], 7),
  polygon([top, 3], [top + 4.5, 3], [foot + 7, 12], [foot + 7, 15], [foot, 15], [foot, 12]),
];

export const launchAnimation = {
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: 90,
  w: 360,
  h: 360,
  nm: 'launch',
  ddd: 0,
  assets: [],
  layers: [
    layer('awning', 3, [{ at: 20, to: 0 }, { at: 42, to: 108 }, { at: 54, to: 100 }], [
      group(...stripe(7, 2), ...stripe(16, 16), white),
      group(...stripe(11.5, 9), ...stripe(20.5, 23), sun),
    ]),
    layer('house', 29, [{ at: 0, to: 0 }, { at: 24, to: 106 }, { at: 34, to: 100 }], [
      group(disc([16, 23], 6), box([16, 26], [6, 6]), brand),
      group(box([16, 21.5], [22, 15], 3), sky),
    ]),
  ],
};
