import { sampleClient } from '../../../samples/accounts';
import { NoCompanyRegisteredError } from '@/domain/errors';
import type { UserInformation } from '@/domain/session/UserInformation';
import { answering, lost, refusal, signedInAs, success } from '@/testing/answering';
import { CompanyRespositoryApi } from './CompanyRespositoryApi';

const { address, position, businessCategory } = sampleClient;
const company = { address, position, businessCategory, fullName: 'La Nueva', shopName: 'La Nueva' };
const gaveUp = refusal(undefined, { status: 504 });

it.each([
  { after: 'a refusal', first: refusal(), isThere: false, again: 'carmen', asked: 0, sent: 2 },
  { after: 'a gateway that gave up too soon', first: gaveUp, isThere: true, again: 'carmen', asked: 1, sent: 1 },
  { after: 'a gateway that reached nobody', first: gaveUp, isThere: false, again: 'carmen', asked: 1, sent: 2 },
  { after: 'the lost answer of somebody else', first: lost, isThere: true, again: 'julian', asked: 0, sent: 2 },
])('after $after the company is sent $sent time(s) in all', async ({ first, isThere, again, asked, sent }) => {
  const network = answering(first, success());
  let userId = 'carmen';
  const me = jest.fn(async () => {
    if (!isThere) throw new NoCompanyRegisteredError();
    return {} as UserInformation;
  });
  const refreshTokenPair = jest.fn();
  const session = signedInAs(userId, { getUserId: async () => userId, me, refreshTokenPair });
  const companies = new CompanyRespositoryApi(session, { uuid: () => crypto.randomUUID() });

  await expect(companies.save(company)).rejects.toThrow();
  userId = again;
  await companies.save(company);

  expect(me).toHaveBeenCalledTimes(asked);
  expect(network.sent).toHaveLength(sent);
  expect(refreshTokenPair).toHaveBeenCalledTimes(1);
});
