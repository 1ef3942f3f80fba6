import { Hono } from 'hono';
import { PRAGA_TESTING_BUSINESS_ID } from '../../src/config/constants';
import type {
  AssociateTPVRequest,
  BusinessFailure,
  FiscalDataRequest,
  RegisterBusinessRequest,
  UpdateClabeRequest,
} from '../../src/domain/sales/cardMerchant';
import type { Account } from '../../samples/accounts';
import { createBusinessRegisterResponse } from '../../samples/terminal';
import { refusal } from '../refusal';
import { ownAccount, signedIn } from '../signedIn';
import { part, type World } from '../World';
import { menuOptions } from './marketplaceManagement';

/** A merchant that has not told its bank account or its terminal yet. */
const registration = (shopkeeperId: string, number: number, now: number) =>
  createBusinessRegisterResponse({
    _id: `merchant-${number}`,
    businessId: 4700 + number,
    shopkeeperId,
    bankAccount: '',
    serialNumber: '',
    model: '',
    country: 'n/a',
    createdTime: now,
    saleDate: now,
    registerDate: now,
  });

/** The shops that may charge cards, by their owners' accounts. */
export const merchants = part(() => new Map([['rosa', createBusinessRegisterResponse({ shopkeeperId: 'rosa' })]]));

/** What a customer may be told when the bank refuses the card. */
const rejectReasons: Record<string, string> = {
  '51': 'La tarjeta no tiene fondos suficientes. Pide otra forma de pago.',
  '54': 'La tarjeta está vencida. Pide otra tarjeta.',
  '55': 'El NIP no es correcto. Inténtalo otra vez.',
};

const failure = (code: string, message: string) => ({ code, message, error: true }) satisfies BusinessFailure;

/** Card merchants and terminals. */
export function business(world: World) {
  const app = new Hono();
  const merchantOf = ({ id }: Account) => merchants(world).get(id);
  const tellTaxData = (account: Account, told: Partial<Account['taxData']>) => {
    account.taxData = {
      rfc: '',
      postalCode: '',
      taxRegimeId: '',
      checkRecipentResources: false,
      ...account.taxData,
      ...told,
    };
  };

  app.post('/tpv/notice-privacy', (context) => {
    signedIn(context, world);
    return context.json({}, 201);
  });

  app.post('/tpv', async (context) => {
    const account = signedIn(context, world);
    const { merchant, tpv } = await context.req.json<RegisterBusinessRequest>();
    if (!/^\d{18}$/.test(merchant.bankAccount.account)) {
      return context.json(failure('INVALID_BANK_ACCOUNT', 'A CLABE has 18 digits'), 400);
    }
    const registered = {
      ...(merchantOf(account) ?? registration(account.id, merchants(world).size, world.now().getTime())),
      ...tpv,
      bankAccount: merchant.bankAccount.account,
    };
    merchants(world).set(account.id, registered);
    tellTaxData(account, { checkRecipentResources: merchant.checkRecipentResources });
    return context.json(registered, 201);
  });

  app.patch('/tpv/associate-tpv/:businessId', async (context) => {
    const merchant = merchantOf(signedIn(context, world));
    const { businessId, serialNumber, model, country, createdTime } = await context.req.json<AssociateTPVRequest>();
    if (!merchant || ![merchant.businessId, PRAGA_TESTING_BUSINESS_ID].includes(businessId)) {
      return context.json(failure('HAS_NOT_BUSINESS_ID', 'The shop is no card merchant'), 404);
    }
    return context.json(Object.assign(merchant, { serialNumber, model, country, createdTime }));
  });

  app.get('/tpv/reject-reason', (context) => {
    signedIn(context, world);
    const { responseCode = '', isAmex } = context.req.query();
    const userText = rejectReasons[responseCode] ?? '';
    return context.json({
      id: responseCode,
      response: responseCode,
      isAmex: isAmex === 'true',
      canBeDisplayed: Boolean(userText),
      userText,
    });
  });

  app.get('/tpv/:userId', (context) => {
    const merchant = merchantOf(ownAccount(context, world));
    if (!merchant?.serialNumber) throw refusal(404, 'TPV_NOT_FOUND', 'Tpvs not found');
    return context.json(merchant);
  });

  app.post('/update-bank-account', async (context) => {
    const account = signedIn(context, world);
    const merchant = merchantOf(account);
    const { bankAccount, checkRecipientResources } = (await context.req.json<UpdateClabeRequest>()).merchant;
    if (!merchant) return context.json(failure('HAS_NOT_BUSINESS_ID', 'The shop is no card merchant'), 404);
    if (!/^\d{18}$/.test(bankAccount.account)) {
      return context.json(failure('INVALID_BANK_ACCOUNT', 'A CLABE has 18 digits'), 400);
    }
    merchant.bankAccount = bankAccount.account;
    tellTaxData(account, { checkRecipentResources: checkRecipientResources });
    return context.json({});
  });

  app.post('/fiscal-data', async (context) => {
    tellTaxData(signedIn(context, world), await context.req.json<FiscalDataRequest>());
    return context.json({}, 201);
  });

  app.get('/should-show-banner', (context) =>
    context.json({ showBanner: !merchantOf(signedIn(context, world))?.serialNumber }),
  );

  app.get('/user/payment-features', (context) => context.json(menuOptions(signedIn(context, world))));

  app.get('/shopkeeper/merchants', (context) => {
    signedIn(context, world);
    const merchant = merchants(world).get(context.req.query('shopkeeperId') ?? '');
    if (!merchant) throw refusal(404, 'MERCHANT_NOT_FOUND', 'The shop is no card merchant');
    return context.json({ businessId: String(merchant.businessId) });
  });

  return app;
}
