// npm run dev: the same with instant reload. The application comes from Expo's server, its data from the local back end.
import { spawn } from 'node:child_process';
import { ensureInstalled } from './ready.mjs';

ensureInstalled();
const backend = spawn(process.execPath, ['node_modules/tsx/dist/cli.mjs', 'watch', 'local-backend/dev.ts'], {
  stdio: ['inherit', 'pipe', 'inherit'],
});
let application;
backend.stdout.on('data', (text) => {
  const settings = /^settings (.*)$/m.exec(text)?.[1];
  if (!settings) return void process.stdout.write(text);
  application ??= spawn('npx', ['expo', 'start', ...(process.argv.length > 2 ? process.argv.slice(2) : ['--web'])], {
    stdio: 'inherit',
    env: { ...process.env, ...JSON.parse(settings) },
  }).on('exit', (code) => {
    backend.kill();
    process.exit(code ?? 0);
  });
});
