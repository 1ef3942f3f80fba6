import { defineConfig } from '@playwright/test';
import { existsSync } from 'node:fs';
import { availableParallelism } from 'node:os';

// The back ends run in these processes, and count their days as the browser does.
process.env.TZ = 'America/Mexico_City';

const executablePath =
  process.env.CHROMIUM || ['/usr/bin/chromium-headless-shell', '/usr/bin/chromium'].find(existsSync);
const browser = executablePath ? { executablePath } : { channel: 'chrome' };

/** Each walk-through has a back end and data of its own, so all can go at once. */
export default defineConfig({
  testDir: 'e2e',
  outputDir: 'build/e2e',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Each keeps to a core of its own: see the fixture `core`.
  workers: Math.max(4, availableParallelism()),
  // The longest take a minute on a busy machine. A step that hangs is found sooner, by its own limit.
  timeout: 180_000,
  expect: { timeout: 10_000 },
  use: {
    // SMALL=1 walks on the smallest phone that we serve.
    viewport: process.env.SMALL ? { width: 320, height: 568 } : { width: 360, height: 780 },
    actionTimeout: 30_000,
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'es-MX',
    timezoneId: process.env.TZ,
    // Recording traces costs half as much again: ask for one with --trace=on.
    screenshot: 'only-on-failure',
    launchOptions: {
      ...browser,
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--no-first-run',
        '--font-render-hinting=none',
        // With every core busy, threads and processes that wait for one another cost more than they gain.
        '--js-flags=--single-threaded',
        '--in-process-gpu',
        '--enable-features=NetworkServiceInProcess2',
      ],
    },
  },
});
