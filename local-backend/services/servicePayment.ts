import { Hono, type Context } from 'hono';
import type { Account } from '../../samples/accounts';
import {
  createMockValidateTopUpReference,
  getBankDepositResultFixture,
  getProofOfPaymentResultFixture,
  getReferenceVerificationFixture,
  getServicePaymentFlowFixture,
} from '../../samples/serviceAccount';
import {
  sampleBillerGroups,
  sampleServiceBillers,
  sampleTopUps,
  sampleTopUpSubcategories,
} from '../../samples/serviceBillers';
import { referenceEnding, sampleBanks, sampleServiceAccounts, sampleTabs } from '../../samples/services';
import { parseAmount } from '../../src/domain/numbers';
import type { ServicePaymentRegistration, ServicePaymentUser } from '../../src/domain/services/account';
import type { BillerService } from '../../src/domain/services/billers';
import type { AccreditationDay, BankDeposit } from '../../src/domain/services/deposits';
import type {
  ProofOfPayment,
  ReferenceToVerify,
  ReferenceVerification,
  ServicePaymentTransaction,
} from '../../src/domain/services/payments';
import {
  ReferenceErrorCode,
  ReferenceErrorMessages,
  type OnboardingStatus,
} from '../../src/domain/services/vocabulary';
import { perAccount } from '../perAccount';
import { refusal } from '../refusal';
import { signedIn } from '../signedIn';
import { part, type World } from '../World';
import { dayInMexico, ServiceAccount } from './ServiceAccount';

const DAY = 24 * 60 * 60_000;

const billers = sampleServiceBillers();

/** The prepaid account of a shop keeper. */
export const serviceAccounts = perAccount(({ id }, world) => {
  const sample = sampleServiceAccounts[id];
  const account = new ServiceAccount(sample?.openingBalance);
  if (sample) account.status = 'SUCCESSFUL';
  for (const { daysAgo, variantId, reference, amount } of sample?.payments ?? []) {
    const offer = billers.find(({ variant }) => variant.variantId === variantId)!;
    account.pay(offer, reference, amount, new Date(world.now().getTime() - daysAgo * DAY));
  }
  return account;
});

/** What becomes of an activation under review. */
export const activations = part((): { outcome: OnboardingStatus } => ({ outcome: 'SUCCESSFUL' }));

function offerOf({ billerId, variantId }: ReferenceToVerify): BillerService {
  const offer = billers.find(({ biller, variant }) => biller.billerId === billerId && variant.variantId === variantId);
  if (!offer) throw refusal(404, 'BILLER_NOT_FOUND', 'Biller not found');
  return offer;
}

function verify(asked: ReferenceToVerify): ReferenceVerification {
  const { biller, condition } = offerOf(asked);
  const errorCode = ReferenceErrorCode.DUZURIRER_BILLER_VERIFICATION_UNAVAILABLE;
  if (asked.reference.endsWith(referenceEnding.unknown)) return { valid: false, message: 'La referencia no existe' };
  if (!condition.verifyReference || asked.reference.endsWith(referenceEnding.unchecked)) {
    return { valid: false, errorCode, message: ReferenceErrorMessages[errorCode] };
  }
  if (biller.category === 'TOP_UP') return createMockValidateTopUpReference();
  // The same bill always asks for the same amount.
  const amountToPay = 150 + (Number(asked.reference.replace(/\D/g, '').slice(-6)) % 4000) / 10;
  return getReferenceVerificationFixture({ amountToPay, variableAmount: condition.acceptsPartialPayments });
}

const userOf = (account: Account, { status, registration }: ServiceAccount): ServicePaymentUser => ({
  firstName: account.name,
  fathersSurname: account.fatherLastName,
  mothersSurname: account.motherLastName,
  dateOfBirth: account.birthDate,
  email: account.email,
  termsAcceptedAt: account.registrationDate,
  ...registration,
  phoneNumber: `+52${account.phoneNumber}`,
  netsuiteId: account.shop?.netsuiteId ?? '',
  clabeAccount: status === 'SUCCESSFUL' ? `646180${account.phoneNumber}01` : null,
  onboardingStatus: status === 'STARTED' ? 'PENDING' : status,
  createdAt: account.registrationDate,
  updatedAt: account.registrationDate,
});

function depositsByDay(deposits: BankDeposit[]): AccreditationDay[] {
  const days = new Map<string, AccreditationDay>();
  for (const { dateTime, amount, reference } of deposits) {
    const date = dayInMexico(dateTime);
    const day = days.get(date) ?? { date, list: [] };
    day.list.push({ amount, reference });
    days.set(date, day);
  }
  return [...days.values()].sort((a, b) => b.date.localeCompare(a.date));
}

/** The prepaid service account. */
export function servicePayment(world: World) {
  const accountOf = (context: Context) => serviceAccounts(world, signedIn(context, world));
  const app = new Hono();
  app.use(async (context, next) => {
    signedIn(context, world);
    await next();
  });

  app.get('/service-payment-flow', (context) => {
    const account = accountOf(context);
    const flow = getServicePaymentFlowFixture({
      status: account.status,
      onboardingCompleted: account.status === 'SUCCESSFUL',
      tosUrls: {
        privacyPolicyUrl: new URL('/site/aviso-de-privacidad', context.req.url).href,
        termsAndConditionsUrl: new URL('/site/terminos-y-condiciones', context.req.url).href,
      },
    });
    // A review ends once its state has been asked for.
    if (account.status === 'PENDING') account.status = activations(world).outcome;
    return context.json(flow);
  });
  app.post('/user/onboarding', async (context) => {
    const account = accountOf(context);
    account.registration = await context.req.json<ServicePaymentRegistration>();
    account.status = 'PENDING';
    return context.json(userOf(signedIn(context, world), account), 201);
  });
  app.get('/user', (context) => context.json(userOf(signedIn(context, world), accountOf(context))));
  app.get('/user/balance', (context) => context.json({ balance: accountOf(context).balance }));

  app.get('/v2/user/fetch-tabs-and-categories', (context) => context.json(sampleTabs()));
  app.get('/v2/user/billers-groups', (context) => {
    const { category, subcategory } = context.req.query();
    return context.json(
      sampleBillerGroups().filter((group) => group.category === category && group.subcategory === subcategory),
    );
  });
  app.get('/user/fetch-telecom-subcategories', (context) =>
    context.json(sampleTopUpSubcategories(context.req.query('name') ?? '')),
  );
  app.get('/billers/telecom', (context) => {
    const { name = '', subcategory = '' } = context.req.query();
    return context.json(sampleTopUps(name, subcategory));
  });
  app.get('/billers', (context) => {
    const { group, subcategory } = context.req.query();
    return context.json(
      billers.filter(({ biller }) =>
        group === undefined
          ? biller.category === 'UTILITY' && biller.subcategory === subcategory
          : biller.category === 'ENTERTAINMENT_AND_SALES' && biller.name === group,
      ),
    );
  });

  app.post('/verify-reference', async (context) => context.json(verify(await context.req.json<ReferenceToVerify>())));
  app.post('/transactions', async (context) => {
    const payment = await context.req.json<ServicePaymentTransaction>();
    const { reference, amount } = payment;
    return context.json(accountOf(context).pay(offerOf(payment), reference, amount, world.now()), 201);
  });
  app.get('/transactions', (context) => {
    const { monthFrom, yearFrom, monthTo, yearTo, search = '' } = context.req.query();
    const month = (month?: string, year?: string) => (month ? { month: Number(month), year: Number(year) } : undefined);
    return context.json(
      accountOf(context).movements(
        { from: month(monthFrom, yearFrom), to: month(monthTo, yearTo), search },
        world.now(),
      ),
    );
  });
  app.post('/send-receipt', async (context) => {
    const { email, phone, transactionId } = await context.req.json<ProofOfPayment>();
    if (!email && !phone) throw refusal(400, 'CAN_NOT_PARSE_NOTIFICATION_RECEIVER', 'Nobody to send it to');
    if (!accountOf(context).hasPaid(transactionId)) {
      throw refusal(404, 'TRANSACTION_ORDER_NOT_FOUND', 'Transaction not found');
    }
    return context.json(getProofOfPaymentResultFixture());
  });

  app.get('/banks', (context) => context.json(sampleBanks()));
  app.get('/user/inform-accreditation', (context) => context.json(depositsByDay(accountOf(context).deposits)));
  app.post('/user/inform-accreditation', async (context) => {
    const account = accountOf(context);
    const deposit = await context.req.json<BankDeposit>();
    const isKnown = sampleBanks().some(({ bankId }) => String(bankId) === deposit.idBankAccount);
    const isTaken = account.deposits.some(
      ({ idBankAccount, reference }) => idBankAccount === deposit.idBankAccount && reference === deposit.reference,
    );
    if (!isKnown || isTaken || !(deposit.amount > 0)) {
      return context.json({ success: false, message: 'El depósito no se pudo registrar' });
    }
    account.deposits.push(deposit);
    account.balance = parseAmount(account.balance + deposit.amount);
    return context.json(getBankDepositResultFixture());
  });
  return app;
}
