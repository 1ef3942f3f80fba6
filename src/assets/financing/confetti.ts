const SIDE = 300;
const FRAMES = 150;
const colors = [
  [0.988, 0.831, 0.039, 1],
  [0.078, 0.58, 1, 1],
  [0.161, 0.8, 0.427, 1],
  [0.486, 0.361, 1, 1],
];

const fixed = <Value>(k: Value) => ({ a: 0, k });
const moving = (start: number, end: number, from: number[], to: number[]) => ({
  a: 1,
  k: [
    { t: start, s: from, i: { x: 0.7, y: 0.7 }, o: { x: 0.3, y: 0.1 } },
    { t: end, s: to },
  ],
});

/** The primes scatter the pieces, the same way each time. */
function piece(_: unknown, index: number) {
  const x = (index * 113) % SIDE;
  const start = (index * 17) % 50;
  const end = start + 90;
  return {
    ind: index + 1,
    ty: 4,
    nm: `piece ${index}`,
    sr: 1,
    ip: start,
    op: end,
    st: 0,
    ks: {
      o: moving(end - 30, end, [100], [0]),
      r: moving(start, end, [index * 41], [index * 41 + 540]),
      p: moving(start, end, [x, 0, 0], [x + ((index * 29) % 60) - 30, SIDE, 0]),
      a: fixed([0, 0, 0]),
      s: fixed([100, 100, 100]),
    },
    shapes: [
      { ty: 'rc', d: 1, s: fixed([5, 9]), p: fixed([0, 0]), r: fixed(1) },
      { ty: 'fl', c: fixed(colors[index % colors.length]), o: fixed(100), r: 1 },
    ],
  };
}

/** Coloured paper that falls once, in the Lottie format. */
export const confetti = {
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: FRAMES,
  w: SIDE,
  h: SIDE,
  nm: 'confetti',
  ddd: 0,
  assets: [],
  layers: Array.from({ length: 32 }, piece),
};
