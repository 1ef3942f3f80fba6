/* A shop opens: the house rises, the awning comes down, a coin drops in. In the Lottie format. */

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
const deep = fill(0.004, 0.329, 0.6);
const sun = fill(0.988, 0.831, 0.039);

const box = (center: Point, size: Point, corner = 6) => ({ ty: 'rc', d: 1, p: fixed(center), s: fixed(size), r: fixed(corner) });
const disc = (center: Point, size: number) => ({ ty: 'el', d: 1, p: fixed(center), s: fixed([size, size]) });

const layer = (name: string, ks: object, shapes: object[]) => ({
  ddd: 0,
  ty: 4,
  nm: name,
  sr: 1,
  ip: 0,
  op: 90,
  st: 0,
  bm: 0,
  ao: 0,
  ks: { o: fixed(100), r: fixed(0), a: fixed([0, 0, 0]), p: fixed([180, 190, 0]), s: fixed([100, 100, 100]), ...ks },
  shapes,
});

const stripes = [-48, -24, 0, 24, 48];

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
    layer('coin', { s: moving({ at: 44, to: [0, 0, 100] }, { at: 62, to: [115, 115, 100] }, { at: 72, to: [100, 100, 100] }), p: fixed([232, 232, 0]) }, [
      group(disc([0, 0], 22), white),
      group(disc([0, 0], 38), sun),
    ]),
    layer('awning', { s: moving({ at: 16, to: [100, 0, 100] }, { at: 40, to: [100, 108, 100] }, { at: 50, to: [100, 100, 100] }), p: fixed([180, 138, 0]) }, [
      ...stripes.map((x, index) => group(disc([x, 34], 24), box([x, 17], [24, 34], 0), index % 2 ? white : sky)),
    ]),
    layer('house', { s: moving({ at: 0, to: [0, 0, 100] }, { at: 22, to: [106, 106, 100] }, { at: 32, to: [100, 100, 100] }) }, [
      group(box([-24, 26], [30, 48]), deep),
      group(box([22, 18], [40, 30]), sky),
      group(box([0, 0], [112, 100], 10), white),
    ]),
  ],
};
