import { settings } from '@/config/settings';
import { answering, lost, refusal, success } from '@/testing/answering';
import { ContentfulApi } from './ContentfulApi';

const picture = (url: string) => success({ fields: { file: { url } } });

it('gives the pictures that exist in the order of the build, and fails when one cannot be asked for', async () => {
  Object.assign(settings, { CONTENTFUL_SPACE_ID: 'space', CONTENTFUL_API_KEY: 'key' });
  for (const number of [1, 2, 3, 4]) settings[`CONTENTFUL_PAY_BANNER${number}_ID`] = `pay-${number}`;
  const missing = refusal('NotFound', { status: 404 });
  const network = answering(picture('//img/1'), missing, missing, picture('//img/4'), missing, missing, missing, lost);
  const contentful = new ContentfulApi();

  expect(await contentful.getPaymentSectionBanners()).toEqual(['https://img/1', 'https://img/4']);
  expect(network.sent[3]).toBe('GET /spaces/space/environments/master/assets/pay-4?access_token=key');
  await expect(contentful.getPaymentSectionBanners()).rejects.toThrow('Network Error');
});
