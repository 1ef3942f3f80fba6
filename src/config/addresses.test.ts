import * as addresses from './addresses';
import { getBucketNameEnvironment } from './releaseChannel';
import { settings } from './settings';

/** Each setting that an address is taken from holds its own name. */
jest.mock('./settings', () => ({
  settings: new Proxy({ RELEASE_CHANNEL: '' }, { get: (given, name) => Reflect.get(given, name) ?? name }),
}));

it.each([
  { channel: 'PRODUCTION', own: /_PROD(UCTION)?$/, others: [] },
  { channel: 'STAGING', own: /_STAGING$/, others: [] },
  { channel: 'DEVELOPMENT', own: /_DEV(ELOPMENT)?$/, others: ['AFTER_SALES_STAGING', 'PAYMENTS_STAGING'] },
  { channel: 'production', own: /^undefined$/, others: ['AFTER_SALES_STAGING'] },
])('a build for $channel reaches no service of another channel but $others', ({ channel, own, others }) => {
  settings.RELEASE_CHANNEL = channel;
  const reached = [...Object.values(addresses), getBucketNameEnvironment].map((get) => String(get()));
  expect(reached.filter((setting) => !own.test(setting)).sort()).toEqual(others);
});
