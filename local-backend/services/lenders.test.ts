import { AccessCodeNotFoundError, UnknownError } from '../../src/domain/errors';
import type { PROPAGA_TRANSACTION_STATUS } from '../../src/domain/financing/vocabulary';
import { FinancesRepositoryApi } from '../../src/infrastructure/repositories/FinancesRepositoryApi';
import { GiroInterfaceRepositoryApi } from '../../src/infrastructure/repositories/GiroInterfaceRepositoryApi';
import { PropagaInterfaceRepositoryApi } from '../../src/infrastructure/repositories/PropagaInterfaceRepositoryApi';
import { sessionOf } from '../sessionOf';
import { startBackend, type Backend } from '../startBackend';

let backend: Backend;
let log: jest.SpyInstance;
beforeEach(async () => {
  log = jest.spyOn(console, 'error').mockImplementation();
  backend = await startBackend();
});
afterEach(() => backend.stop());

const lendersOf = (accountId: string) => {
  const auth = sessionOf(backend, accountId);
  return {
    finances: new FinancesRepositoryApi(auth),
    propaga: new PropagaInterfaceRepositoryApi(auth),
    giro: new GiroInterfaceRepositoryApi(auth),
    netsuiteId: backend.world.accountById(accountId)!.shop!.netsuiteId,
  };
};

it('approves an application at Propaga with the newest code', async () => {
  const { finances, propaga, netsuiteId } = lendersOf('pilar');
  const { preAuthorized, propagaCreditData } = await finances.checkCreditStatus();
  expect([preAuthorized, propagaCreditData!.creditLimit]).toEqual(['PROPAGA', '20000']);
  expect(await finances.getCreditLimit()).toEqual({ creditLimit: 20000 });
  expect(await finances.requestCreditPropaga({ netsuiteId })).toEqual({ status: 201, body: {} });
  const { firstName, lastName, birthDate } = await propaga.getPropagaInformationByNetsuiteId(netsuiteId);
  expect([firstName, lastName, birthDate]).toEqual(['Pilar', 'Treviño Garza', '1979-03-14']);

  const { propagaUserId } = propagaCreditData!;
  const request = {
    name: firstName,
    lastNames: lastName,
    latitude: 0,
    longitude: 0,
    birthdate: birthDate,
    contacts: [],
    phoneNumber: '8112345678',
  };
  const { verificationId: older } = await propaga.verificationPropagaOtp(request, propagaUserId);
  const { verificationId } = await propaga.verificationPropagaOtp(request, propagaUserId);
  const check = (id: string, code: string) =>
    propaga.validateCodeOtp({ propagaUserId, verificationId: id, body: { code } });

  await expect(check(older, '1234')).rejects.toThrow(AccessCodeNotFoundError);
  await expect(check(verificationId, '9999')).rejects.toThrow(AccessCodeNotFoundError);
  expect(await finances.getShopkeeperHasApprovedCredits()).toEqual({ miCreditOption: false });
  expect(await check(verificationId, '1234')).toEqual({ verificationId, verificationStatus: 'approved' });

  expect(await finances.getShopkeeperHasApprovedCredits()).toEqual({ miCreditOption: true });
  expect(await propaga.getAmountClient(netsuiteId)).toMatchObject({ status: 'approved', creditLimitAvailable: 20000 });
});

it('simulates a purchase by what the credit still allows', async () => {
  const { propaga, netsuiteId } = lendersOf('pilar');
  const { cornerStoreId } = await propaga.getAmountClient(netsuiteId);
  const simulate = (totalAmount: number) => propaga.getTransactionSimulation({ cornerStoreId, totalAmount });

  expect(await simulate(1110)).toMatchObject({ interests: '33.30', purchaseApproved: 'APPROVED' });
  expect(await simulate(10.5)).toMatchObject({ interests: '0.32', totalAmountWithInterests: '10.82' });
  expect(await simulate(20001)).toMatchObject({ purchaseApproved: 'AMOUNT_IS_MAJOR' });
  expect(await simulate(9)).toMatchObject({ purchaseApproved: 'MINIM_CREDIT' });
});

it('follows what a shop bought on credit, page by page, and tells nobody else', async () => {
  const { propaga, netsuiteId } = lendersOf('tomas');
  const read = (state: PROPAGA_TRANSACTION_STATUS, skip = 0) =>
    propaga.getPropagaTransactionsByNetsuiteId(netsuiteId, { skip, limit: 5, state });

  const { transactions: coming, summary } = await read('TO_PAY');
  expect((await read('TO_PAY', 1)).transactions).toEqual(coming.slice(1));
  expect(backend.requests.at(-1)).toMatchObject({ query: { skip: '1', limit: '5', state: 'TO_PAY' } });
  const [late] = (await read('EXPIRED')).transactions;

  expect(summary).toMatchObject({
    totalAmountToPayUpComing: coming[0]!.totalAmountWithInterests + coming[1]!.totalAmountWithInterests,
    totalAmountToPayExpired: late!.totalAmountWithInterests,
    nextOrderToPay: late!.paymentDate,
  });
  expect(await propaga.getPropagaPaymentAuthIdForUrl(netsuiteId)).toHaveProperty('authenticationId');
  await expect(propaga.getPropagaPaymentAuthIdForUrl('201001')).rejects.toThrow(UnknownError);
});

it('changes only what is told of an application at Giro', async () => {
  const { giro, netsuiteId } = lendersOf('elena');
  const { onboarding: before } = await giro.getGiroPersonalInformation(netsuiteId);
  const contact = { phone: '+528112345682', email: 'elena@tienda.example' };

  expect((await giro.updateGiroPersonalInformation({ prospect: { contact } })).message).toBeTruthy();

  const { onboarding } = await giro.getGiroPersonalInformation(netsuiteId);
  expect(onboarding).toEqual({ ...before, prospect: { ...before.prospect, contact } });
  const code = { phoneNumber: contact.phone, notificationChannel: 'SMS' } as const;
  await giro.postGiroOtpRequest(code);
  await expect(giro.postGiroOtpVerify({ ...code, otp: '0000' })).rejects.toThrow(AccessCodeNotFoundError);
  expect((await giro.postGiroOtpVerify({ ...code, otp: '1234' })).message).toBeTruthy();
  expect(await giro.createGiroEnrollment()).toEqual({});
});

it('logs a lost connection without the request', async () => {
  const { finances } = lendersOf('rosa');
  backend.disturb('GET /credit-status', { lost: true });
  log.mockClear();

  await expect(finances.checkCreditStatus()).rejects.toThrow('Network Error');

  expect(log.mock.calls).toEqual([['Network error on FinancesRepositoryApi', 'Network Error']]);
});
