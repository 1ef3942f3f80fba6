import type { BillingProfile } from '../../src/domain/billing';
import { UnknownError } from '../../src/domain/errors';
import type { RegisterBusinessRequest } from '../../src/domain/sales/cardMerchant';
import { BillingRepositoryApi } from '../../src/infrastructure/repositories/BillingRepositoryApi';
import { BusinessRespositoryApi } from '../../src/infrastructure/repositories/BusinessRespositoryApi';
import { PaymentsRepositoryApi } from '../../src/infrastructure/repositories/PaymentsRepositoryApi';
import { TerminalTolvekRepositoryApi } from '../../src/infrastructure/repositories/TerminalTolvekRepositoryApi';
import { aPhone } from '../../src/testing/aPhone';
import { sessionOf } from '../sessionOf';
import { startBackend, type Backend } from '../startBackend';
import { tokenPair } from '../tokens';

jest.mock('../../src/platform/formFile', () => jest.requireActual('../../src/platform/formFile.web'));

let backend: Backend;
beforeEach(async () => {
  for (const method of ['debug', 'log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  backend = await startBackend();
});
afterEach(() => backend.stop());

it('makes a shop a card merchant and joins its reader', async () => {
  const session = sessionOf(backend, 'tomas');
  const [business, terminal] = [new BusinessRespositoryApi(session), new TerminalTolvekRepositoryApi(session)];
  await expect(terminal.checkRegisterMerchant('tomas')).rejects.toThrow(UnknownError);
  await expect(business.fetchPOSTerminalInformation()).rejects.toThrow('Tpvs not found');
  expect(await terminal.fetchShouldShowBanner()).toEqual({ showBanner: true });
  expect(await terminal.fetchPaymentFeatures()).toMatchObject({ shopkeeperId: 'tomas', charge: true });

  const withAccount = (account: string) =>
    ({ merchant: { bankAccount: { account }, checkRecipentResources: true } }) as RegisterBusinessRequest;
  await business.registerNoticePrivacy();
  await expect(business.registerBusiness(withAccount('123'))).rejects.toMatchObject({ error: true });
  const { businessId } = await business.registerBusiness(withAccount('123456100224466881'));
  expect(await terminal.checkRegisterMerchant('tomas')).toEqual({ businessId: String(businessId) });

  const reader = { serialNumber: 'QP7', model: 'QPOS', createdTime: 1, country: 'MX' };
  await expect(business.registerTPV({ businessId: 1, ...reader })).rejects.toMatchObject({ error: true });
  await business.registerTPV({ businessId, ...reader });
  const bankAccount = { account: '999999100224466881' };
  await business.updateClabeAccount({ merchant: { bankAccount, checkRecipientResources: true } });
  expect(await business.fetchPOSTerminalInformation()).toMatchObject({ ...reader, bankAccount: bankAccount.account });
  expect(await terminal.fetchShouldShowBanner()).toEqual({ showBanner: false });

  const fiscalData = { rfc: 'TEGR790314AB1', postalCode: '64720', taxRegimeId: '626' };
  await business.registerFiscalData(fiscalData);
  expect(backend.world.accountById('tomas')!.taxData).toEqual({ ...fiscalData, checkRecipentResources: true });
  expect(await terminal.fetchTransactionErrorDescription({ isAmex: true, responseCode: '51' })).toMatchObject({
    isAmex: true,
    userText: expect.stringContaining('fondos'),
  });
  expect(await terminal.checkUserHasTerminal()).toEqual({ hasTpvOrder: true, quantity: 1 });
});

it('carries changed fiscal data in the new access token', async () => {
  const { accessToken, refreshToken } = tokenPair(backend.world.accountById('rosa')!, new Date());
  sessionOf(backend, 'rosa');
  const { auth } = aPhone({ ACCESS_TOKEN: accessToken, REFRESH_TOKEN: refreshToken });
  const data = { name: 'Rosita', rfc: 'TEGR790314AB1', email: 'facturas@tienda.example', usage: 'G03' } as const;

  await new BillingRepositoryApi(auth).updateFiscalData({ ...data, type: 'PHYSICAL_PERSON', orderId: 'order-1' });

  expect(await auth.getDecodedFiscalDataWithEmail()).toEqual({ ...data, type: 'PHYSICAL_PERSON' });
});

it('keeps billing profiles and forgets a deleted card, each shop its own', async () => {
  const session = sessionOf(backend, 'rosa');
  const [billing, payments] = [new BillingRepositoryApi(session), new PaymentsRepositoryApi(session)];
  const profile = { profileId: 'profile-1', rfc: 'TEGR790314AB1' } as BillingProfile;
  const { profiles } = await billing.fetchBillingProfiles();
  await billing.createBillingProfiles(profile);
  await billing.updateBillingProfiles({ ...profile, zipCode: '64720' });
  expect(await billing.fetchBillingProfiles()).toEqual({ profiles: [...profiles, { ...profile, zipCode: '64720' }] });
  expect(await new BillingRepositoryApi(sessionOf(backend, 'tomas')).fetchBillingProfiles()).toEqual({ profiles: [] });

  const firstPage = { offset: 0, numberOfItems: 10 };
  const [deleted, kept] = (await payments.fetchPaymentMethods(firstPage)).paymentMethods;
  await payments.deleteCreditCard(deleted!.id);
  expect(await payments.fetchPaymentMethods(firstPage)).toMatchObject({ total: 1, paymentMethods: [kept] });
  await expect(payments.deleteCreditCard(deleted!.id)).rejects.toMatchObject({ status: 404 });
});
