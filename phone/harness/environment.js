/* global __filename */
// The back end and the wire stay outside the sandbox, in which Expo replaces fetch and URL.
const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const load = (file) => require('tsx/cjs/api').require(`../../local-backend/${file}`, __filename);
const { startBackend } = load('startBackend.ts');
const { tokenPair } = load('tokens.ts');

module.exports = class extends PhoneEnvironment {
  async setup() {
    await super.setup();
    const backend = await startBackend();
    Object.assign(this.global, { backend, tokenPair, wire: fetch, tolvekSettings: { ...backend.settings } });
  }
  async teardown() {
    await this.global.backend.stop();
    await super.teardown();
  }
};
