// npm test: everything that must hold, ending on one line of counts. Each piece also runs by itself: see package.json.
// npm run check: formats, then only the pieces that need no build.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { ensureInstalled, findChromium, npm } from './ready.mjs';

ensureInstalled();
const isQuick = process.argv[2] === 'quick';
// Looked for first: whoever has none learns it at once.
const chromium = isQuick ? undefined : findChromium();
rmSync('build/results', { recursive: true, force: true });
mkdirSync('build/results', { recursive: true });

let passed = 0;
let failed = 0;

/** Runs one npm script; its output is shown when it fails, or when it is done. */
function step(name, { args = [], env = {}, counts } = {}) {
  const began = Date.now();
  return new Promise((resolve) => {
    let output = '';
    const child = spawn(...npm('run', '--silent', name, '--', ...args), {
      env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', FORCE_COLOR: '0', ...env },
    });
    const keep = (text) => (output += text);
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('close', (status) => {
      // A runner that was killed has no status.
      const code = status ?? 1;
      let result = { passed: code ? 0 : 1, failed: code ? 1 : 0 };
      try {
        if (counts) result = counts();
        // A runner that fails without a failed test has failed all the same.
        if (code && !result.failed) result.failed = 1;
      } catch {
        // The runner ended before it could count.
      }
      passed += result.passed;
      failed += result.failed;
      console.log(`${code ? '✗' : '✓'} ${name} (${Math.round((Date.now() - began) / 1000)} s)`);
      if (code) console.log(output.slice(-20_000));
      resolve();
    });
  });
}

const read = (file) => JSON.parse(readFileSync(file, 'utf8'));

const jestStep = (name) =>
  step(name, {
    args: ['--json', `--outputFile=build/results/${name}.json`, '--maxWorkers=4'],
    counts: () => {
      const { numPassedTests, numFailedTests } = read(`build/results/${name}.json`);
      return { passed: numPassedTests, failed: numFailedTests };
    },
  });

if (isQuick) await step('format');
// What lint remembers of a file may be wrong once a type in another has changed.
else rmSync('node_modules/.cache/eslint', { recursive: true, force: true });
await Promise.all([step('types'), step('lint'), jestStep('unit')]);
if (!isQuick) {
  await step('phones');
  await jestStep('phone-walks');
  await step('e2e', {
    args: ['--reporter=list,json'],
    env: { CHROMIUM: chromium, PLAYWRIGHT_JSON_OUTPUT_NAME: 'build/results/e2e.json' },
    counts: () => {
      const { expected, unexpected, flaky } = read('build/results/e2e.json').stats;
      return { passed: expected + flaky, failed: unexpected };
    },
  });
}

console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
