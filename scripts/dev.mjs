// npm run dev, android, ios: the application comes from Expo's server, which reloads it at once; its data come from the
// local back end.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { ensureInstalled } from './ready.mjs';

const phone = process.argv[2];
const port = process.env.PORT ?? '8080';
const expoPort = String(Number(port) + 1);

ensureInstalled();
const backend = spawn(process.execPath, ['node_modules/tsx/dist/cli.mjs', 'local-backend/main.ts'], {
  stdio: ['ignore', 'pipe', 'inherit'],
  env: { ...process.env, DEVELOPMENT_SERVER: `http://${process.env.HOST ?? 'localhost'}:${expoPort}` },
}).on('exit', (code) => process.exit(code ?? 1));

createInterface(backend.stdout).on('line', (line) => {
  if (line.startsWith('settings ')) startExpo(JSON.parse(line.slice('settings '.length)));
  else console.log(line);
});

/** On Android "localhost" is the phone itself. Expo may yet have to start an emulator, so adb waits for one. */
function letAndroidReachBackend() {
  const kit = process.env.ANDROID_HOME;
  const program = kit ? join(kit, 'platform-tools', 'adb') : 'adb';
  const reverse = ['reverse', `tcp:${port}`, `tcp:${port}`];
  const adb = spawn(program, ['wait-for-device', ...reverse], { stdio: 'ignore' })
    // A program that is not there closes too.
    .on('error', () => undefined)
    .on('close', (code) => code && console.log(`Let the phone reach the back end: adb ${reverse.join(' ')}`));
  process.on('exit', () => adb.kill());
}

function startExpo(settings) {
  if (phone === 'android' && !process.env.HOST) letAndroidReachBackend();
  const local = Object.fromEntries(Object.entries(settings).map(([name, value]) => [`TOLVEK_${name}`, value]));
  // A phone needs a build of its own, for the kits. The bundler's cache would keep the settings of the last start.
  const command = phone ? [`run:${phone}`] : ['start', '--clear', ...(process.env.HOST ? [] : ['--localhost'])];
  const expo = spawn(process.execPath, ['node_modules/expo/bin/cli', ...command, '--port', expoPort], {
    stdio: 'inherit',
    env: { ...local, ...process.env },
  }).on('exit', (code) => process.exit(code ?? 1));
  process.on('exit', () => [backend, expo].forEach((child) => child.kill()));
}
