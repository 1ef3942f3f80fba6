/** A flavour or a scent decides first, then the kind of thing. */
const byWord: [RegExp, string][] = [
  [/de cola|café|chocolate|mole|oscur|añejo|brandy/, '#6b3a1e'],
  [/limón|menta|sábila|pino|verde|chiles/, '#3f9b3a'],
  [/naranja|mango|durazno|cítrico|ámbar|salmón|adobad/, '#ee7f16'],
  [/fresa|cereza|jamaica|cátsup|rojo|chile|manzana|michelada|insecticida/, '#cf2f2a'],
  [/uva|moras|lavanda/, '#7348b8'],
  [/rosa|floral|toronja|paloma|frutas|alas|panti|sensible/, '#e0608f'],
  [/tamarindo|canela|nuez|cacahuate|lenteja|tabaco|aserrín|croquetas|reposado/, '#a9682d'],
  [/frijol|energética|deportivo/, '#33363d'],
  [/aceite|elote|maíz|papas|piña|manzanilla|mayonesa|clara|fideo|codito|espagueti|pollo|caramelo/, '#e3a90d'],
  [/avena|trigo|arroz|vainilla|galletas|horchata|coco|azúcar|arena/, '#c9a061'],
  [/agua|fresco|bebé|infantil|blanc|cloro|neutro|alcohol|papel|servilletas|pañal/, '#46a5dd'],
  [/leche|crema|atún|azul|detergente|anticaspa|rastrillo|terminal/, '#1f66c1'],
  [/encendedor|cerillos|dolor|fiebre/, '#d9482b'],
];

/** The colour that such a thing's wrapping would have. */
export const colourOfThing = (thing: string) =>
  byWord.find(([words]) => words.test(thing.toLowerCase()))?.[1] ?? '#1c9a94';

const ofBrands = ['#c62f2a', '#1f66c1', '#23803f', '#d9690f', '#6a45c9', '#0d8583', '#c23d78'];

/** Brands that stand side by side differ. */
export const colourOfBrand = (place: number) => ofBrands[Math.max(place, 0) % ofBrands.length]!;

export interface Tones {
  main: string;
  dark: string;
  pale: string;
}

/** So far, from 0 to 1, towards a grey level. */
const mixed = (colour: string, level: number, share: number) =>
  colour.replace(/\w\w/g, (channel) =>
    Math.round(parseInt(channel, 16) * (1 - share) + level * share)
      .toString(16)
      .padStart(2, '0'),
  );

export const tones = (main: string): Tones => ({ main, dark: mixed(main, 0, 0.32), pale: mixed(main, 255, 0.86) });
