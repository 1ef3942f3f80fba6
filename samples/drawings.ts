import type { CategoryName } from '../src/domain/marketplace/Category';
import { colourOfBrand, colourOfThing, tones, type Tones } from './colours';
import { asAddress } from './pictures';
import { block, disc, line, path, scene, type Scene } from './scenes';
import { brandNames, categoryNames, shelvesOf } from './shelves';

/** A container on a sheet of 200 by 200, and where its label goes. */
interface Drawing {
  outline: (tones: Tones) => string;
  label: { x: number; y: number; width: number; height: number };
}

const drawings: Record<string, Drawing> = {
  bottle: {
    outline: ({ main, dark }) =>
      block(84, 12, 32, 18, 4, dark) +
      path('M88 30h24v18c0 16 26 18 26 44v86a12 12 0 0 1-12 12H74a12 12 0 0 1-12-12V92c0-26 26-28 26-44z', main),
    label: { x: 62, y: 98, width: 76, height: 58 },
  },
  can: {
    outline: ({ main, dark }) =>
      block(56, 26, 88, 150, 14, main) +
      `<ellipse cx="100" cy="32" rx="38" ry="8" fill="#dfe3e6"/>` +
      path('M60 168h80l-6 16H66z', dark),
    label: { x: 56, y: 70, width: 88, height: 64 },
  },
  tin: {
    outline: ({ main, dark }) =>
      block(36, 164, 128, 18, 9, dark) +
      block(38, 76, 124, 96, 6, main) +
      `<ellipse cx="100" cy="76" rx="64" ry="14" fill="#c2c9ce"/><ellipse cx="100" cy="76" rx="54" ry="9" fill="#dfe3e6"/>`,
    label: { x: 52, y: 100, width: 96, height: 62 },
  },
  box: {
    outline: ({ main, dark }) =>
      path('M142 40l22-14v134l-22 20z', dark) +
      block(38, 40, 106, 140, 4, main) +
      path('M38 42l24-16h102l-22 16z', dark),
    label: { x: 48, y: 70, width: 86, height: 72 },
  },
  bag: {
    outline: ({ main, dark }) =>
      path('M48 34h104c-6 34 8 100 2 134H46c-6-34 8-100 2-134z', main) +
      block(44, 20, 112, 16, 3, dark) +
      block(42, 166, 116, 16, 3, dark),
    label: { x: 58, y: 66, width: 84, height: 68 },
  },
  jar: {
    outline: ({ main, dark }) => block(60, 24, 80, 26, 6, dark) + block(48, 50, 104, 134, 20, main),
    label: { x: 48, y: 84, width: 104, height: 64 },
  },
  carton: {
    outline: ({ main, dark }) =>
      block(66, 12, 68, 14, 2, dark) + path('M66 26h68l14 34H52z', dark) + block(52, 58, 96, 128, 3, main),
    label: { x: 60, y: 80, width: 80, height: 72 },
  },
  tube: {
    outline: ({ main, dark }) =>
      block(40, 18, 120, 12, 2, dark) + path('M44 30h112l-22 124H66z', main) + block(72, 154, 56, 30, 6, dark),
    label: { x: 60, y: 54, width: 80, height: 60 },
  },
  bar: {
    outline: ({ main, dark }) =>
      block(20, 62, 160, 84, 16, main) +
      path(
        'M20 78a16 16 0 0 1 16-16h8v84h-8a16 16 0 0 1-16-16zM180 78a16 16 0 0 0-16-16h-8v84h8a16 16 0 0 0 16-16z',
        dark,
      ),
    label: { x: 52, y: 74, width: 96, height: 60 },
  },
  roll: {
    outline: ({ main, dark, pale }) =>
      block(34, 40, 132, 140, 18, main) +
      [66, 134]
        .map(
          (x) =>
            `<ellipse cx="${x}" cy="46" rx="30" ry="14" fill="${pale}"/><ellipse cx="${x}" cy="46" rx="9" ry="4" fill="${dark}"/>`,
        )
        .join(''),
    label: { x: 46, y: 80, width: 108, height: 66 },
  },
  spray: {
    outline: ({ main, dark }) =>
      block(86, 12, 28, 16, 4, dark) + path('M74 28h52l8 26H66z', dark) + block(62, 52, 76, 134, 10, main),
    label: { x: 62, y: 82, width: 76, height: 64 },
  },
  terminal: {
    outline: ({ main, dark }) =>
      block(58, 14, 84, 172, 14, dark) +
      [0, 1, 2, 3, 4, 5, 6, 7, 8]
        .map((key) => block(68 + (key % 3) * 23, 112 + Math.floor(key / 3) * 22, 18, 14, 4, main))
        .join(''),
    label: { x: 66, y: 28, width: 68, height: 72 },
  },
  packet: {
    outline: ({ main, dark }) =>
      block(48, 24, 104, 158, 8, main) + path('M48 32a8 8 0 0 1 8-8h88a8 8 0 0 1 8 8v22H48z', dark),
    label: { x: 58, y: 74, width: 84, height: 68 },
  },
};

const escaped = (text: string) => text.replace(/[<>&"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Words on one line, made small enough for the width. */
const words = (text: string, x: number, y: number, width: number, largest: number, fill: string, weight = 700) =>
  `<text x="${x}" y="${y}" font-size="${Math.min(largest, width / (text.length * 0.6))}" font-weight="${weight}" fill="${fill}">${escaped(text)}</text>`;

const sheet = (content: string, width = 200, height = 200) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width * 2}" height="${height * 2}" font-family="Poppins, Arial, sans-serif" text-anchor="middle">${content}</svg>`;

const at = (x: number, y: number, scale: number, content: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${content}</g>`;

const brands = categoryNames.flatMap((name) => brandNames[name]);

/** Each on a sheet of 200 by 200, above the name. */
const emblems = [
  (fill: string) => disc(100, 68, 40, fill),
  (fill: string) => path('M62 30h76v40c0 22-20 34-38 42-18-8-38-20-38-42z', fill),
  (fill: string) => block(62, 30, 76, 76, 20, fill),
  (fill: string) => path('M100 24l40 22v44l-40 22-40-22V46z', fill),
  (fill: string) => path('M60 108V68a40 40 0 0 1 40-40h40v40a40 40 0 0 1-40 40z', fill),
];

interface Labelled {
  shape: string;
  brand: string;
  thing: string;
  size: string;
}

/** Whether it is the smaller of the two sizes on its shelf. */
const isSmall = ({ thing, size }: Labelled) =>
  categoryNames.flatMap(shelvesOf).some(({ things, sizes }) => things.includes(thing) && sizes[0]?.[0] === size);

function unit(product: Labelled) {
  const { shape, brand, thing, size } = product;
  const colours = tones(colourOfThing(thing));
  const { outline, label } = drawings[shape] ?? drawings.box!;
  const { x, y, width, height } = label;
  const middle = x + width / 2;
  const drawn =
    outline(colours) +
    block(x, y, width, height, 4, colours.pale) +
    words(brand, middle, y + height * 0.34, width - 8, 16, tones(colourOfBrand(brands.indexOf(brand))).dark) +
    words(thing, middle, y + height * 0.6, width - 6, 11, '#3d4245', 500) +
    words(size, middle, y + height * 0.87, width - 10, 12, colours.dark);
  return isSmall(product) ? at(20, 37, 0.8, drawn) : drawn;
}

const grounds: Record<Scene, string> = {
  FOOD: '#a85a0c',
  DRINKS: '#0b7fa6',
  SNACKS: '#c2410c',
  HOME_CARE: '#0d7a78',
  PERSONAL_CARE: '#b8346f',
  PHARMACY: '#1f7a43',
  PETS: '#8a5426',
  ALCOHOLIC_DRINKS: '#4a2f9e',
  CIGARETTES: '#3d4245',
  offer: '#c62f2a',
  delivery: '#015499',
  novelty: '#4d2bd6',
  topUp: '#1f7a43',
  bills: '#015499',
  earnings: '#4a2f9e',
};

interface Banner {
  title: string;
  text: string;
  shows: Scene;
  /** To a width of 410. A low banner stands by itself, and brings its own margins and corners. */
  height?: string;
}

const kinds = {
  product: (product: Labelled) => sheet(unit(product)),
  pack: (product: Labelled) =>
    sheet(at(0, 20, 0.6, unit(product)) + at(80, 20, 0.6, unit(product)) + at(30, 50, 0.7, unit(product))),
  brand({ name }: { name: string }) {
    const place = Math.max(brands.indexOf(name), 0);
    const { main, dark } = tones(colourOfBrand(place));
    return sheet(
      emblems[place % emblems.length]!(main) +
        words(name.charAt(0), 100, 86, 60, 52, '#fff') +
        words(name, 100, 150, 200, 36, dark) +
        line('M70 166q30 12 60 0', main, 5),
    );
  },
  category: ({ name }: { name: CategoryName }) => sheet(scene(name)),
  banner({ title, text, shows, height }: Banner) {
    const tall = Number(height ?? 180);
    const margin = height ? 16 : 0;
    const { main } = tones(grounds[shows] ?? grounds.offer);
    const radius = tall * 0.4;
    const x = 396 - margin - radius;
    const column = x - radius - margin;
    return sheet(
      block(margin, 0, 410 - 2 * margin, tall, height ? 14 : 0, main) +
        `<g opacity="0.1">${disc(margin + 40, 30, 20, '#fff')}${disc(x - radius, tall - 26, 14, '#fff')}</g>` +
        `<g opacity="0.72">${disc(x, tall / 2, radius, '#fff')}</g>` +
        at(x - radius * 0.84, tall / 2 - radius * 0.84, radius * 0.0084, scene(shows)) +
        words(title, margin + column / 2, tall * 0.48, column - 16, 30, '#fff') +
        words(text, margin + column / 2, tall * 0.48 + 26, column - 8, 17, '#fff', 500),
      410,
      tall,
    );
  },
};

type Kind = keyof typeof kinds;

/** Below the address of the back end that draws it. */
export const pictureAddress = <K extends Kind>(kind: K, values: Parameters<(typeof kinds)[K]>[0]) =>
  `/pictures/${kind}.svg?${new URLSearchParams(values as unknown as Record<string, string>)}`;

/** The same picture for whoever has no back end. */
export const inlinePicture = <K extends Kind>(kind: K, values: Parameters<(typeof kinds)[K]>[0]) =>
  asAddress(kinds[kind](values as never));

/** The drawing behind an address, as SVG; nothing for a kind that is not drawn. */
export const drawPicture = (kind: string, values: Record<string, string>) =>
  Object.hasOwn(kinds, kind) ? kinds[kind as Kind](values as never) : undefined;
