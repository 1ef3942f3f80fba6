import { readdirSync, readFileSync } from 'node:fs';
import { openStory, picture, test } from './walk';

const folder = 'src/catalogue/stories';
const stories = readdirSync(folder).flatMap((file) =>
  [...readFileSync(`${folder}/${file}`, 'utf8').matchAll(/^export (?:function|const) (\w+)/gm)].map(
    ([, name]) => name!,
  ),
);

for (const story of stories) {
  test(`catalogue: ${story}`, async ({ page, catalogue }) => {
    await openStory(page, catalogue, story);
    await picture(page, story);
  });
}
