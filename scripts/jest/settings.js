// What a build would give. A test that needs another value sets it in `settings` before it builds a client.
globalThis.tolvekSettings = {
  RELEASE_CHANNEL: 'DEVELOPMENT',
  VERSION: '1.0.0',
  TOLVEK_CONTACT_PHONE: '(55) 5000 1234',
};
