const still = <Value>(k: Value) => ({ a: 0, k });

const placed = { p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) };

const filled = (shape: object, color: number[]) => ({
  ty: 'gr',
  it: [shape, { ty: 'fl', c: still([...color, 1]), o: still(100) }, { ty: 'tr', ...placed }],
});

function polygon(...v: number[][]) {
  const straight = v.map(() => [0, 0]);
  return { ty: 'sh', ks: still({ c: true, v, i: straight, o: straight }) };
}

/** From the first value to the second, slowing down, in so many frames. */
const eased = (from: number[], to: number[], frames: number) => ({
  a: 1,
  k: [
    { t: 0, s: from, i: { x: 0.2, y: 1 }, o: { x: 0.3, y: 0 } },
    { t: frames, s: to },
  ],
});

const layer = (ind: number, shapes: object[], moves: object) => ({
  ind,
  ty: 4,
  sr: 1,
  ip: 0,
  op: 61,
  st: 0,
  ks: { ...placed, ...moves },
  shapes,
});

/** A paper plane that flies onto a pale disc, in the Lottie format. */
export const sentAnimation = {
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: 60,
  w: 160,
  h: 160,
  nm: 'sent',
  assets: [],
  layers: [
    layer(
      1,
      [
        filled(polygon([42, -38], [-50, 0], [-20, 14]), [0.008, 0.467, 0.851]),
        filled(polygon([42, -38], [-8, 20], [24, 36]), [0.008, 0.467, 0.851]),
        filled(polygon([42, -38], [-20, 14], [-14, 44], [4, 24]), [0.004, 0.329, 0.6]),
        filled({ ty: 'el', s: still([14, 14]), p: still([-42, 38]) }, [0.988, 0.831, 0.039]),
      ],
      { p: eased([20, 140], [80, 80], 50), s: eased([0, 0], [100, 100], 50) },
    ),
    layer(2, [filled({ ty: 'el', s: still([152, 152]), p: still([0, 0]) }, [0.902, 0.957, 1])], {
      p: still([80, 80]),
      s: eased([60, 60], [100, 100], 25),
    }),
  ],
};
