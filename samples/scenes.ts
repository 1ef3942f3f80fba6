/* Small drawings without words, on a sheet of 200 by 200: one for each category, and those of the banners. */

export const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
export const block = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
export const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
export const line = (d: string, colour: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const turned = (degrees: number, x: number, y: number, ...parts: string[]) =>
  `<g transform="rotate(${degrees} ${x} ${y})">${parts.join('')}</g>`;

const [WHITE, RED, ORANGE, YELLOW, GREEN, BLUE, NAVY, SKY, BROWN, PINK, PURPLE, STEEL] = [
  '#ffffff',
  '#d9362b',
  '#f28c1b',
  '#fcc90a',
  '#2a9d55',
  '#0277d9',
  '#014680',
  '#8fcdf5',
  '#7a4420',
  '#ec5f96',
  '#6a45c9',
  '#b4bec6',
] as const;

const sparkle = (x: number, y: number, size: number, fill: string) =>
  path(
    `M${x} ${y - size}q0 ${size} ${size} ${size}q${-size} 0 ${-size} ${size}q0 ${-size} ${-size} ${-size}q${size} 0 ${size} ${-size}z`,
    fill,
  );

const coin = (x: number, y: number) =>
  disc(x, y, 28, YELLOW) +
  line(
    `M${x + 8} ${y - 11}h-11a5.5 5.5 0 0 0 0 11h6a5.5 5.5 0 0 1 0 11h-11M${x} ${y - 18}v6M${x} ${y + 12}v6`,
    BROWN,
    4,
  );

const parts = {
  /** A sack of grain, cooking oil and a tin of tomatoes. */
  FOOD: [
    block(132, 20, 22, 14, 3, RED),
    path('M134 34h18v14c0 10 18 14 18 32v84a10 10 0 0 1-10 10h-34a10 10 0 0 1-10-10V80c0-18 18-22 18-32z', '#f0a912'),
    block(116, 86, 54, 34, 0, GREEN),
    path(
      'M42 62L32 38q34 10 68 0L90 62c24 26 30 70 22 102a14 14 0 0 1-13 10H33a14 14 0 0 1-13-10c-8-32-2-76 22-102z',
      '#b9803f',
    ),
    line('M42 62h48', BROWN, 7),
    disc(62, 120, 29, WHITE),
    line('M62 140v-40M62 112l-10-9M62 112l10-9M62 123l-11-9M62 123l11-9M62 134l-11-9M62 134l11-9', ORANGE, 5),
    block(102, 126, 58, 58, 6, STEEL),
    block(102, 134, 58, 42, 0, RED),
    disc(131, 156, 13, WHITE),
    disc(131, 157, 9, RED),
    line('M126 148l5 3 5-3', GREEN, 4),
  ],
  /** A bottle of soda and a glass of juice. */
  DRINKS: [
    block(49, 14, 26, 14, 3, RED),
    path('M51 28h22v14c0 14 21 18 21 42v86a12 12 0 0 1-12 12H42a12 12 0 0 1-12-12V84c0-24 21-28 21-42z', '#4a2413'),
    block(30, 96, 64, 44, 0, RED),
    disc(52, 122, 8, WHITE),
    disc(70, 112, 5, WHITE),
    disc(73, 128, 3, WHITE),
    line('M138 110l10-66 22-8', PINK, 7),
    path('M104 80h72l-9 94a9 9 0 0 1-9 8h-36a9 9 0 0 1-9-8z', WHITE),
    path('M111 98h58l-7 74a4 4 0 0 1-4 4h-36a4 4 0 0 1-4-4z', ORANGE),
    turned(14, 130, 118, block(121, 109, 18, 18, 4, '#ffd9a3')),
    turned(-18, 148, 140, block(140, 131, 16, 16, 4, '#ffd9a3')),
    disc(174, 80, 16, GREEN),
    disc(174, 80, 11, '#c9ee9a'),
  ],
  /** Crisps, a lollipop and a wrapped sweet. */
  SNACKS: [
    turned(
      -8,
      70,
      100,
      path('M26 40h90c-6 34 8 84 2 116H24c-6-32 8-82 2-116z', RED),
      block(22, 28, 98, 14, 3, '#9e1f18'),
      block(20, 154, 102, 14, 3, '#9e1f18'),
      path('M42 108c-4-22 14-40 36-38 20 2 26 22 18 38-10 22-50 24-54 0z', YELLOW),
      line('M56 100l18-16M60 113l26-22M74 116l12-10', ORANGE, 4),
    ),
    line('M154 80l-8 66', WHITE, 8),
    disc(156, 62, 31, PINK),
    line('M156 62a5 5 0 0 1 10 0 11 11 0 0 1-22 0 16 16 0 0 1 32 0 21 21 0 0 1-21 21', WHITE, 5),
    turned(
      -16,
      140,
      164,
      path('M124 164l-24-15v30zM156 164l24-15v30z', PURPLE),
      disc(140, 164, 20, PURPLE),
      line('M134 152l-3 22M148 152l-3 24', WHITE, 4),
    ),
  ],
  /** A spray cleaner and a bucket of suds. */
  HOME_CARE: [
    path('M24 24h50a10 10 0 0 1 10 10v12H68v18H46V46l-22-6z', NAVY),
    line('M44 46l-10 18', NAVY, 6),
    path('M44 62h26c0 22 16 30 16 52v58a10 10 0 0 1-10 10H32a10 10 0 0 1-10-10v-48c0-26 22-36 22-62z', GREEN),
    block(33, 122, 42, 40, 8, WHITE),
    sparkle(54, 142, 14, GREEN),
    disc(116, 100, 17, WHITE),
    disc(140, 90, 22, WHITE),
    disc(164, 101, 15, WHITE),
    disc(156, 48, 11, WHITE),
    disc(126, 40, 7, WHITE),
    path('M100 110h80l-9 64a9 9 0 0 1-9 8h-44a9 9 0 0 1-9-8z', BLUE),
    block(95, 104, 90, 13, 6, NAVY),
    line('M106 118q34 56 68 0', SKY, 5),
  ],
  /** Liquid soap, a toothbrush and its paste. */
  PERSONAL_CARE: [
    line('M58 56V32M72 30H38l-8 8', NAVY, 9),
    block(44, 52, 28, 18, 4, WHITE),
    block(22, 68, 72, 114, 20, PINK),
    path('M58 100c12 16 18 24 18 33a18 18 0 0 1-36 0c0-9 6-17 18-33z', WHITE),
    block(116, 28, 22, 40, 4, WHITE),
    line('M122 38h12M122 48h12M122 58h12', SKY, 3),
    line('M113 28v148', PURPLE, 12),
    path('M134 82h52l-10 82h-32z', BLUE),
    block(132, 76, 56, 10, 2, NAVY),
    block(147, 162, 26, 20, 4, WHITE),
    sparkle(160, 118, 15, WHITE),
  ],
  /** A first-aid kit and two pills. */
  PHARMACY: [
    line('M66 56V42a8 8 0 0 1 8-8h36a8 8 0 0 1 8 8v14', NAVY, 10),
    block(20, 54, 144, 108, 18, WHITE),
    path('M20 142h144v2a18 18 0 0 1-18 18H38a18 18 0 0 1-18-18z', STEEL),
    block(79, 68, 26, 64, 5, GREEN),
    block(60, 87, 64, 26, 5, GREEN),
    turned(-42, 152, 152, block(116, 137, 72, 30, 15, BLUE), path('M152 137h21a15 15 0 0 1 0 30h-21z', RED)),
    disc(98, 174, 15, ORANGE),
    line('M90 180l16-12', WHITE, 3),
  ],
  /** A dog behind its bowl. */
  PETS: [
    block(54, 24, 92, 108, 44, '#d9a05b'),
    path('M70 28C40 22 20 62 24 94c2 14 20 14 26 0zM130 28c30-6 50 34 46 66-2 14-20 14-26 0z', BROWN),
    disc(81, 68, 7, '#2a1a10'),
    disc(119, 68, 7, '#2a1a10'),
    block(72, 80, 56, 44, 22, WHITE),
    block(92, 106, 16, 22, 8, PINK),
    block(88, 84, 24, 15, 8, '#2a1a10'),
    line('M100 98v6M86 104q14 8 14 0 0 8 14 0', '#2a1a10', 3),
    path('M48 138h104l16 38a5 5 0 0 1-5 7H37a5 5 0 0 1-5-7z', RED),
    line('M84 161h32', WHITE, 9),
    ...[82, 118].flatMap((x) => [disc(x, 156, 6, WHITE), disc(x, 166, 6, WHITE)]),
  ],
  /** A long-necked bottle and a mug of beer. */
  ALCOHOLIC_DRINKS: [
    block(39, 14, 22, 10, 3, YELLOW),
    path('M41 24h18l3 44c2 12 16 16 16 34v70a10 10 0 0 1-10 10H32a10 10 0 0 1-10-10v-70c0-18 14-22 16-34z', '#1d6b3a'),
    block(22, 112, 56, 44, 0, '#fff3d1'),
    disc(50, 134, 12, RED),
    line('M156 102h12a12 12 0 0 1 12 12v24a12 12 0 0 1-12 12h-12', WHITE, 10),
    block(88, 78, 72, 104, 12, WHITE),
    block(94, 84, 60, 90, 8, '#f5a70f'),
    line('M109 112v46M124 112v46M139 112v46', '#ffd466', 5),
    ...[100, 124, 148].map((x, index) => disc(x, index === 1 ? 72 : 80, index === 1 ? 22 : 17, WHITE)),
  ],
  /** An open pack and a lighter. */
  CIGARETTES: [
    ...[44, 26, 52].flatMap((y, index) => [
      block(38 + index * 23, y, 18, 60, 3, WHITE),
      block(38 + index * 23, y, 18, 24, 3, ORANGE),
    ]),
    block(28, 84, 84, 98, 8, NAVY),
    block(28, 84, 84, 18, 4, STEEL),
    path('M70 118c18 12 20 32 0 46-20-14-18-34 0-46z', '#e0b25c'),
    line('M70 134v36', NAVY, 3),
    path('M152 36c14 18 16 26 16 32a16 16 0 0 1-32 0c0-10 10-14 16-32z', ORANGE),
    disc(152, 72, 8, YELLOW),
    block(134, 88, 36, 24, 4, STEEL),
    block(132, 108, 40, 74, 10, RED),
  ],
  offer: [
    turned(
      -20,
      100,
      100,
      path('M58 52h108a12 12 0 0 1 12 12v72a12 12 0 0 1-12 12H58L18 100z', RED),
      disc(48, 100, 8, WHITE),
    ),
    line('M98 126l30-62', WHITE, 9),
    disc(90, 84, 11, WHITE),
    disc(136, 106, 11, WHITE),
    sparkle(44, 48, 18, YELLOW),
    sparkle(160, 164, 16, YELLOW),
  ],
  delivery: [
    block(20, 50, 104, 94, 10, BLUE),
    path('M128 78h24a10 10 0 0 1 8 4l20 28a10 10 0 0 1 2 6v20a8 8 0 0 1-8 8h-46z', YELLOW),
    path('M138 88h14l14 20h-28z', NAVY),
    line('M52 96l14 14 28-30', WHITE, 10),
    ...[56, 150].flatMap((x) => [disc(x, 148, 19, NAVY), disc(x, 148, 7, WHITE)]),
  ],
  /** A parcel, just opened. */
  novelty: [
    block(48, 100, 104, 76, 6, '#b9803f'),
    path('M48 100l-22 26h62l12-26zM152 100l22 26h-62l-12-26z', '#e0b25c'),
    sparkle(100, 56, 34, PURPLE),
    sparkle(54, 66, 17, PINK),
    sparkle(148, 62, 20, ORANGE),
  ],
  topUp: [
    block(44, 22, 88, 156, 16, NAVY),
    block(52, 38, 72, 118, 6, WHITE),
    line('M66 116v-8M81 116V96M96 116V84M111 116V70', GREEN, 9),
    disc(88, 167, 5, SKY),
    coin(144, 144),
  ],
  bills: [
    disc(72, 74, 44, YELLOW),
    block(54, 108, 36, 28, 4, YELLOW),
    block(54, 134, 36, 24, 8, STEEL),
    path('M78 46L56 80h14l-4 24 22-36H74z', WHITE),
    path('M144 76c22 30 34 46 34 64a34 34 0 0 1-68 0c0-18 12-34 34-64z', BLUE),
    line('M126 140q0 16 16 18', WHITE, 5),
  ],
  earnings: [
    line('M44 168v-30M84 168v-54M124 168V92', GREEN, 28),
    line('M34 100l40-34 20 10 44-44M114 30h26v26', NAVY, 8),
    coin(152, 146),
  ],
};

export type Scene = keyof typeof parts;

export const scene = (name: Scene) => parts[name]?.join('') ?? '';
