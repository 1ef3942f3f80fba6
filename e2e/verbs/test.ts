import { expect, test as base } from '@playwright/test';
import { startBackend, type Backend } from '../../local-backend/startBackend';

interface Fixtures {
  backend: Backend;
  catalogue: Backend;
  /** For a build of another release channel. */
  backendOf: (channel: string) => Promise<Backend>;
}

/** A walk-through with a back end of its own. It fails when the page throws. */
export const test = base.extend<Fixtures>({
  page: async ({ page }, provide) => {
    const uncaught: string[] = [];
    page.on('pageerror', (error) => uncaught.push(error.stack ?? String(error)));
    await provide(page);
    expect(uncaught, 'uncaught errors of the page').toEqual([]);
  },
  backendOf: async ({ baseURL: _ }, provide) => {
    const started: Backend[] = [];
    await provide(async (channel) => {
      const backend = await startBackend({ channel });
      started.push(backend);
      return backend;
    });
    for (const backend of started) await backend.stop();
  },
  backend: async ({ backendOf }, provide) => provide(await backendOf('DEVELOPMENT')),
  catalogue: async ({ backendOf }, provide) => provide(await backendOf('CATALOGUE')),
});
