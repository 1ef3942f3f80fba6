/** An arc that turns once a second, in the Lottie format. */
const spinner = (layer: string, [red, green, blue]: [number, number, number]) => ({
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: 60,
  w: 24,
  h: 24,
  nm: 'spinner',
  ddd: 0,
  assets: [],
  layers: [
    {
      ddd: 0,
      ind: 1,
      ty: 4,
      nm: layer,
      sr: 1,
      ip: 0,
      op: 60,
      st: 0,
      bm: 0,
      ao: 0,
      ks: {
        o: { a: 0, k: 100 },
        r: {
          a: 1,
          k: [
            { t: 0, s: [0], i: { x: [1], y: [1] }, o: { x: [0], y: [0] } },
            { t: 60, s: [360] },
          ],
        },
        p: { a: 0, k: [12, 12, 0] },
        a: { a: 0, k: [0, 0, 0] },
        s: { a: 0, k: [100, 100, 100] },
      },
      shapes: [
        {
          ty: 'gr',
          nm: 'arc',
          it: [
            { ty: 'el', nm: 'circle', d: 1, s: { a: 0, k: [18, 18] }, p: { a: 0, k: [0, 0] } },
            { ty: 'tm', nm: 'cut', m: 1, s: { a: 0, k: 0 }, e: { a: 0, k: 72 }, o: { a: 0, k: 0 } },
            {
              ty: 'st',
              nm: 'line',
              c: { a: 0, k: [red, green, blue, 1] },
              o: { a: 0, k: 100 },
              w: { a: 0, k: 2.5 },
              lc: 2,
              lj: 2,
            },
            {
              ty: 'tr',
              p: { a: 0, k: [0, 0] },
              a: { a: 0, k: [0, 0] },
              s: { a: 0, k: [100, 100] },
              r: { a: 0, k: 0 },
              o: { a: 0, k: 100 },
            },
          ],
        },
      ],
    },
  ],
});

/** The layer that a button may colour anew. */
export const SPINNER_LAYER = 'spinner Outlines';

export const whiteSpinner = spinner(SPINNER_LAYER, [1, 1, 1]);
export const brandSpinner = spinner('loader', [0.008, 0.467, 0.851]);
