// Cuts the text fonts down to Latin: most of each is another script. Run it after updating them: npm run fonts
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const whole = new URL('../node_modules/@expo-google-fonts/poppins/', import.meta.url);
const fonts = new URL('../src/assets/fonts/', import.meta.url);

/** Letters, accents that stand apart, punctuation, the euro, the trade mark, signs of arithmetic. */
const ranges = [
  [0x20, 0x17f],
  [0x2c6, 0x36f],
  [0x2000, 0x206f],
  [0x20ac, 0x20ac],
  [0x2122, 0x2122],
  [0x2212, 0x2265],
];
const latin = ranges
  .flatMap(([first, last]) => Array.from({ length: last - first + 1 }, (_, step) => String.fromCodePoint(first + step)))
  .join('');

for (const weight of ['400Regular', '600SemiBold', '700Bold']) {
  const name = `Poppins_${weight}.ttf`;
  const font = readFileSync(new URL(`${weight}/${name}`, whole));
  writeFileSync(new URL(name, fonts), await subsetFont(font, latin, { targetFormat: 'truetype' }));
}
copyFileSync(new URL('LICENSE_FONT', whole), new URL('LICENSE', fonts));
