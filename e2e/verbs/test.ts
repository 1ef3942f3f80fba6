import { expect, test as base, type Page } from '@playwright/test';
import { spawnSync } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { startBackend, type Backend } from '../../local-backend/startBackend';
import { World } from '../../local-backend/World';
import { fromMonday, shiftDate } from './monday';

interface Fixtures {
  now: () => Date;
  backend: Backend;
  catalogue: Backend;
  /** For a build of another release channel. */
  backendOf: (channel: string) => Promise<Backend>;
}

/** The page tells the same time as the back end, also where a walk-through takes its clock over. */
async function setDate(page: Page, now: () => Date) {
  // After every init script, the taken-over clock's too, and before the application's deferred one.
  await page.addInitScript(`document.addEventListener('readystatechange', () => {
    if (Function.prototype.toString.call(Date).includes('native code')) (${shiftDate})(${now().getTime() - Date.now()});
  }, { once: true })`);
  const install = page.clock.install.bind(page.clock);
  page.clock.install = (options) => install({ time: now(), ...options });
}

function collectUncaught(page: Page) {
  const uncaught: string[] = [];
  page.on('pageerror', (error) => uncaught.push(error.stack ?? String(error)));
  // A clock that was taken over catches what a timer throws, and logs it from a script without an address.
  page.on('console', (message) => {
    if (message.type() === 'error' && !message.location().url && /\n +at /.test(message.text()))
      uncaught.push(message.text());
  });
  return uncaught;
}

/** A walk-through with a back end of its own. It fails when the page throws. */
export const test = base.extend<Fixtures, { core: void }>({
  // A browser whose threads move between the cores slows its neighbours down. Without `taskset` it goes on doing so.
  core: [
    async ({ browserName: _ }, provide, { parallelIndex, config }) => {
      const core = parallelIndex % availableParallelism();
      if (config.workers > 1) spawnSync('taskset', ['--all-tasks', '--cpu-list', '--pid', `${core}`, `${process.pid}`]);
      await provide();
    },
    { scope: 'worker', auto: true },
  ],
  now: ({ baseURL: _ }, provide) => provide(fromMonday()),
  page: async ({ page, now }, provide) => {
    const uncaught = collectUncaught(page);
    await setDate(page, now);
    await provide(page);
    // The last reads may still be under way.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    expect(uncaught, 'uncaught errors of the page').toEqual([]);
  },
  backendOf: async ({ now }, provide) => {
    const started: Backend[] = [];
    await provide(async (channel) => {
      const backend = await startBackend({ channel, world: Object.assign(new World(), { now }) });
      started.push(backend);
      return backend;
    });
    for (const backend of started) await backend.stop();
  },
  backend: async ({ backendOf }, provide) => provide(await backendOf('DEVELOPMENT')),
  catalogue: async ({ backendOf }, provide) => provide(await backendOf('CATALOGUE')),
});
