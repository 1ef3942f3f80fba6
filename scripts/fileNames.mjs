// On a Mac and on Windows `Sheet.tsx` and `sheet.ts` answer to the same import, and so does a folder `sheet`.
import { readdirSync } from 'node:fs';

const seen = new Map();
for (const folder of ['src', 'samples', 'local-backend', 'e2e', 'phone', 'scripts']) {
  for (const file of readdirSync(folder, { recursive: true })) {
    const name = `${folder}/${file}`.replace(/\.[jt]sx?$/, '');
    const twin = seen.get(name.toLowerCase()) ?? name;
    seen.set(name.toLowerCase(), name);
    if (twin === name) continue;
    console.error(`${twin} and ${name} differ by capitals alone: rename one.`);
    process.exitCode = 1;
  }
}
