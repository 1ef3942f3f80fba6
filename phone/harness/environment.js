/* global __filename */
// The back end and the wire stay outside the sandbox, in which Expo replaces fetch and URL.
const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const load = (file) => require('tsx/cjs/api').require(`../../${file}`, __filename);
const { startBackend } = load('local-backend/startBackend.ts');
const { tokenPair } = load('local-backend/tokens.ts');
const { World } = load('local-backend/World.ts');
const { fromMonday } = load('e2e/verbs/monday.ts');

module.exports = class extends PhoneEnvironment {
  isOver = false;

  /** The application is never closed. A timer or an answer that woke it after its walk would end the whole worker. */
  silenceAfterwards() {
    for (const name of ['setTimeout', 'setInterval', 'setImmediate']) {
      const start = this.global[name];
      this.global[name] = (task, ...rest) => start((...given) => this.isOver || task(...given), ...rest);
    }
    this.global.wire = (...request) => fetch(...request).finally(() => this.isOver && new Promise(() => {}));
  }

  async setup() {
    await super.setup();
    const backend = await startBackend({ world: Object.assign(new World(), { now: fromMonday() }) });
    Object.assign(this.global, { backend, tokenPair, tolvekSettings: { ...backend.settings } });
    this.silenceAfterwards();
  }

  async teardown() {
    this.isOver = true;
    await this.global.backend.stop();
    await super.teardown();
  }
};
