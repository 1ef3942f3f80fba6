// Cuts the icon font down to the icons listed in src/assets/icons/names.txt. Run it after adding a name: npm run icons
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const whole = new URL('../node_modules/@tabler/icons-webfont/', import.meta.url);
const font = new URL('dist/', whole);
const icons = new URL('../src/assets/icons/', import.meta.url);

const css = readFileSync(new URL('tabler-icons.css', font), 'utf8');
const codes = Object.fromEntries(
  [...css.matchAll(/\.ti-([\w-]+):before \{\s*content: "\\([0-9a-f]+)"/g)].map(([, name, code]) => [name, code]),
);
const names = readFileSync(new URL('names.txt', icons), 'utf8').split('\n').filter(Boolean);
const unknown = names.filter((name) => !codes[name]);
if (unknown.length) throw new Error(`The font has no icon named ${unknown.join(', ')}`);

const glyphs = Object.fromEntries(names.map((name) => [name, parseInt(codes[name], 16)]));
const text = Object.values(glyphs)
  .map((code) => String.fromCodePoint(code))
  .join('');
const all = readFileSync(new URL('fonts/tabler-icons.ttf', font));
writeFileSync(new URL('tabler-icons.ttf', icons), await subsetFont(all, text, { targetFormat: 'truetype' }));
writeFileSync(new URL('glyphs.json', icons), `${JSON.stringify(glyphs, null, 2)}\n`);
copyFileSync(new URL('LICENSE', whole), new URL('LICENSE', icons));
console.log(`${names.length} icons`);
