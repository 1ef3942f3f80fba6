// npm start: the application and every back-end service on one address.
import { spawn } from 'node:child_process';
import { ensureBuilt, ensureInstalled } from './ready.mjs';

ensureInstalled();
ensureBuilt();
spawn(process.execPath, ['node_modules/tsx/dist/cli.mjs', 'local-backend/main.ts'], { stdio: 'inherit' }).on(
  'exit',
  (code) => process.exit(code ?? 1),
);
