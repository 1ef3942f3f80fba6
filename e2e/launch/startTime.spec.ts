/*
 * Measures how a signed-in start proceeds, at full speed and with the processor slowed six times.
 * A script placed in the page ahead of the bundle counts modules and marks the first sight of the
 * two screens; the test then reads those marks together with the request timings. Only the share
 * of modules run before the launch screen is asserted.
 */
import { expect } from '@playwright/test';
import { isAtHome, open, signIn, test } from '../walk';

/** Runs in the page before the application: counts the modules that run, and notes when the two screens are there. */
function watchTheStart() {
  type Define = (factory: (...given: unknown[]) => void, ...more: unknown[]) => void;
  const modules = { all: 0, run: 0 };
  let define: Define;
  // Assigning `__d` stores the bundler's own function, and reading it gives the counting wrapper.
  // This must be in place before the bundle assigns it.
  Object.defineProperty(globalThis, '__d', {
    set: (bundlers: Define) => (define = bundlers),
    get:
      (): Define =>
      (factory, ...more) => {
        modules.all++;
        // The extra argument is evaluated when a factory is called, not when it is defined. A
        // module that is defined but never required raises `all` and leaves `run` alone.
        define((...given) => factory(...given, modules.run++), ...more);
      },
  });

  // An existing mark is returned untouched, so later changes of the page do not move the time. The
  // mark clones `modules`, which freezes the counts at that moment.
  const mark = (name: string) => performance.getEntriesByName(name)[0] ?? performance.mark(name, { detail: modules });
  new MutationObserver(() => {
    if (document.querySelector('[data-testid=launch]')) mark('launch');
    if (document.querySelector('[role=tab]')) mark('home');
  }).observe(document, { childList: true, subtree: true });
}

for (const slowness of [1, 6]) {
  test(`the start of a signed-in shop keeper, with the processor slowed ${slowness} times`, async ({
    page,
    backend,
  }) => {
    const browser = await page.context().newCDPSession(page);
    await browser.send('Emulation.setCPUThrottlingRate', { rate: slowness });
    await page.addInitScript(watchTheStart);
    await signIn(page, backend);
    await open(page, backend);
    await isAtHome(page, 45_000);

    const { launch, home, asked, modules } = await page.evaluate(() => {
      const [first, second] = ['launch', 'home'].map(
        (name) => performance.getEntriesByName(name)[0] as PerformanceMark,
      );
      const requests = (performance.getEntriesByType('resource') as PerformanceResourceTiming[]).filter(
        ({ initiatorType, startTime }) => initiatorType === 'xmlhttprequest' && startTime < second!.startTime,
      );
      return {
        launch: Math.round(first!.startTime),
        home: Math.round(second!.startTime),
        asked: requests.map(({ startTime }) => Math.round(startTime)),
        modules: first!.detail as { all: number; run: number },
      };
    });
    console.log(
      `start, processor slowed ${slowness} times: launch screen at ${launch} ms after ${modules.run} of ${modules.all} modules, ` +
        `${asked.length} requests from ${asked[0]} to ${asked.at(-1)} ms, home ${home - launch} ms after the launch screen`,
    );
    // The times depend on the machine, and are there to be read.
    expect(modules.run).toBeLessThan(modules.all / 2);
  });
}
