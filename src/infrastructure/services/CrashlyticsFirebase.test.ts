import { ProductNotFoundError } from '@/domain/errors';
import { CrashlyticsFirebase } from './CrashlyticsFirebase';

const mockRecorded: [error: string, name: string][] = [];
jest.mock('@/platform/kits/crashlytics', () => ({
  recordError: ({ message }: Error, name: string) => void mockRecorded.push([message, name]),
  setUserId: () => Promise.reject(Object.assign(new Error('asleep'), { code: 'kit' })),
}));

it('records whatever it is given, with what describes the situation, and a user that it cannot register', async () => {
  const crashlytics = new CrashlyticsFirebase();
  crashlytics.recordError({ error: new ProductNotFoundError(), screen: 'HOME' });
  crashlytics.recordError({ screen: 'HOME', error: 'a text' });
  const circle: Record<string, unknown> = {};
  crashlytics.recordError({ error: Object.assign(circle, { circle }) });
  await crashlytics.registerUser('201001');

  expect(mockRecorded).toEqual([
    ["The product couldn't be found.", '{"error":"{\\"code\\":\\"PRODUCT_NOT_FOUND\\"}","screen":"HOME"}'],
    ['"a text"', '{"screen":"HOME","error":"{}"}'],
    ['[object Object]', '{"error":"{}"}'],
    ['Failed to register user: 201001', '{"code":"kit"}'],
  ]);
});
