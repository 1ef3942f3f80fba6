// What every command needs before it can run. Only Node's own modules: nothing may be installed yet.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));
process.chdir(root);

export function stop(reason) {
  console.error(reason);
  process.exit(1);
}

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  stop(`Node ${process.versions.node} is too old: install version 20.19 or later.`);
}

/** The program and arguments that run npm. On Windows `npm` is a batch file, which Node does not start. */
export const npm = (...args) =>
  process.env.npm_execpath ? [process.execPath, [process.env.npm_execpath, ...args]] : ['npm', args];

/** Runs a command and shows what it prints only when it fails. */
function quietly(command, args) {
  const { status, error, stdout, stderr } = spawnSync(command, args, {
    encoding: 'utf8',
    maxBuffer: 1 << 28,
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' },
  });
  if (status === 0) return true;
  console.error(`${stdout ?? ''}${stderr ?? ''}${error ?? ''}`.trimEnd());
  return false;
}

/** Does a piece of work unless its mark says that it was done for the same input. */
function once(mark, input, work) {
  if (existsSync(mark) && readFileSync(mark, 'utf8') === input) return;
  work();
  mkdirSync(dirname(mark), { recursive: true });
  writeFileSync(mark, input);
}

const hash = (text) => createHash('sha256').update(text).digest('hex');

export function ensureInstalled() {
  once('node_modules/.installed', hash(readFileSync('package-lock.json')), () => {
    console.log('Installing…');
    if (!quietly(...npm('ci', '--no-audit', '--no-fund'))) stop('The installation failed: see above.');
  });
}

const stamp = (path) => {
  const found = statSync(path);
  if (!found.isDirectory()) return `${path} ${found.size} ${found.mtimeMs}\n`;
  return readdirSync(path)
    .sort()
    .map((name) => stamp(join(path, name)))
    .join('');
};

/** Builds the application for the browser when a source has changed. */
export function ensureBuilt() {
  const sources = [
    'src',
    'samples',
    'public',
    'index.ts',
    'app.config.ts',
    'babel.config.js',
    'metro.config.js',
    'package-lock.json',
  ];
  once('dist/web/.built', hash(sources.map(stamp).join('')), () => {
    console.log('Building…');
    if (
      !quietly(process.execPath, [
        'node_modules/expo/bin/cli',
        'export',
        '--platform',
        'web',
        '--output-dir',
        'dist/web',
      ])
    ) {
      stop('The build failed: see above.');
    }
  });
}

const onPath = (name) => (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, name));

function installedChromium() {
  return [
    // The shell without a window needs half the processor.
    ...['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'].flatMap(onPath),
    ...['Google Chrome', 'Chromium'].map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`),
    ...[process.env.PROGRAMFILES, process.env['PROGRAMFILES(X86)'], process.env.LOCALAPPDATA]
      .filter(Boolean)
      .map((folder) => join(folder, 'Google', 'Chrome', 'Application', 'chrome.exe')),
  ].find(existsSync);
}

/** The browser for the walk-throughs: the machine's own, or Debian's. */
export function findChromium() {
  if (!process.env.CHROMIUM && !installedChromium() && onPath('apt-get').some(existsSync)) {
    console.log('Installing Chromium…');
    if (quietly('apt-get', ['update'])) quietly('apt-get', ['install', '-y', 'chromium-headless-shell']);
  }
  const found = process.env.CHROMIUM || installedChromium();
  return found ?? stop('The walk-throughs need Chrome or Chromium: install it, or name its program in CHROMIUM.');
}
