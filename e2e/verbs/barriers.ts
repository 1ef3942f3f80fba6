import type { Page } from '@playwright/test';
import type { AxeResults, RunOptions } from 'axe-core';
import { readFileSync } from 'node:fs';

/** The palette is given, and a phone's screen has no landmarks and no ranks of headings. */
const notForPhones = ['color-contrast', 'region', 'landmark-one-main', 'page-has-heading-one', 'heading-order'];

const options: RunOptions = {
  iframes: false,
  preload: false,
  resultTypes: ['violations'],
  rules: Object.fromEntries(notForPhones.map((rule) => [rule, { enabled: false }])),
};

/** The checker pauses between its rules, and must go on in a walk-through whose clock stands still. */
const axeSource = `((setTimeout, clearTimeout) => { ${readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8')} })(
  (task, delay) => {
    const timer = new AbortController();
    scheduler.postTask(task, { delay, signal: timer.signal }).catch(() => undefined);
    return timer;
  },
  (timer) => timer?.abort?.(),
)`;

/** What stands in the way of a screen reader or a keyboard, a line each. */
export async function barriers(page: Page) {
  if (await page.evaluate('!globalThis.axe')) await page.evaluate(axeSource);
  const { violations } = await page.evaluate<Pick<AxeResults, 'violations'>>(
    `axe.run(${JSON.stringify(options)}).then(({ violations }) => ({ violations }))`,
  );
  return violations.flatMap(({ id, help, nodes }) =>
    nodes.map(({ html }) => `${id} (${help}): ${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 240)}`),
  );
}
