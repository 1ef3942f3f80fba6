import { openStory, test } from './walk';

for (const story of ['Buttons']) {
  test(`catalogue: ${story}`, async ({ page, catalogue }) => {
    await openStory(page, catalogue, story);
    await page.screenshot({ path: `build/pictures/${story}.png` });
  });
}
