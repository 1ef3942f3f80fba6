/*
 * Answers for selling at the counter: bill payments, card terminal transactions and business
 * registration. Reads return samples or fixed literals, and most writes resolve without recording
 * anything. A few inputs choose the result: the biller category or id, the client identifier of a
 * bill, and a name that triggers a refusal, which company and business registration share.
 */
import { CanNotConsultBillError } from '@/domain/errors';
import type { BillAmountRequest } from '@/domain/sales/billers';
import { BillerCategoryType, getBillerCategoriesFixture, UtilitySubcategoryType } from '@/domain/sales/vocabulary';
import type { BillersRepository } from '@/ports/repositories/BillersRepository';
import type { BusinessRepository } from '@/ports/repositories/BusinessRepository';
import type { CompanyRepository } from '@/ports/repositories/CompanyRepository';
import type { TerminalTolvekRepository } from '@/ports/repositories/TerminalTolvekRepository';
import type { TransactionsRepository } from '@/ports/repositories/TransactionsRepository';
import {
  BILLER_ELEMENT_NETFLIX,
  BILLER_ELEMENT_TELCEL,
  BILLER_INFO_TELCEL,
  BILLER_INFO_VIRGIN,
  TOTAL_PLAY_BILL,
  TOTAL_PLAY_DETAILS,
  TOTAL_PLAY_IDENTIFIER_WITH_BILL,
  TOTAL_PLAY_PAID_BILL_IDENTIFIER,
  TOTAL_PLAY_SERVICE,
} from '../../../samples/billers';
import { getTransactionDetailFixture, getTransactionListFixture } from '../../../samples/fixedSales';
import { FIXTURE_SHOPKEEPER } from '../../../samples/personas';
import {
  createBusinessRegisterResponse,
  getTransactionResponseFixture,
  mockPOSTerminalCreateServiceTransactionSuccessfulResponse,
  mockPOSTerminalInformationResponse,
  postTerminaChargeLimitsResponse,
} from '../../../samples/terminal';
import { answerNothing } from './nothing';

export class BillersRepositoryFake implements BillersRepository {
  fetchUtilitiesSubcategories = async () => [UtilitySubcategoryType.INTERNET_AND_TV];
  fetchAllBillers = async () => [TOTAL_PLAY_SERVICE, BILLER_ELEMENT_TELCEL, BILLER_ELEMENT_NETFLIX];
  getBillerCategories = () => getBillerCategoriesFixture();

  fetchBillers = async (category?: BillerCategoryType) => {
    // Three outcomes: the utility category gives the utility service, top-up gives the top-up
    // biller, and everything else, including no category at all, falls through to the last
    // element.
    if (category === BillerCategoryType.UTILITY) return [TOTAL_PLAY_SERVICE];
    return [category === BillerCategoryType.TOP_UP ? BILLER_ELEMENT_TELCEL : BILLER_ELEMENT_NETFLIX];
  };

  /**
   * Never fails: an id matching neither of the two listed records gets the third one, so an
   * unknown id cannot be told apart by an error.
   */
  fetchBiller = async (billerId: string) =>
    [TOTAL_PLAY_DETAILS, BILLER_INFO_TELCEL].find(({ id }) => id === billerId) ?? BILLER_INFO_VIRGIN;

  fetchBillAmount = async ({ clientIdentifier }: Pick<BillAmountRequest, 'clientIdentifier'>) => {
    // Three cases: one identifier owes an amount (500 in the tests), one is already paid and gives
    // 0, and any other is refused. Callers have to compare with 0 and not treat it as a missing
    // answer.
    if (clientIdentifier === TOTAL_PLAY_IDENTIFIER_WITH_BILL) return TOTAL_PLAY_BILL;
    if (clientIdentifier === TOTAL_PLAY_PAID_BILL_IDENTIFIER) return 0;
    throw new CanNotConsultBillError();
  };
}

/** Lets a story show how a refusal looks. */
function refuseError(name: string) {
  // Matches this exact spelling only; 'ERROR' or 'error' passes and the function returns
  // undefined.
  if (name === 'Error') throw new Error('Error');
}

export class CompanyRepositoryFake implements CompanyRepository {
  /**
   * Because the method is async, the throw inside refuseError becomes a rejected promise and not
   * an immediate exception.
   */
  save = async ({ fullName }: { fullName: string }) => refuseError(fullName);
}

export class TransactionsRepositoryFake implements TransactionsRepository {
  /**
   * Defaults to the sample shopkeeper's balance; pass another amount to show a different one. It
   * stays fixed, as no transaction made here reduces or raises it.
   */
  constructor(private readonly balance = FIXTURE_SHOPKEEPER.balance) {}

  getTransactionsList = async () => ({
    numberOfItems: 10,
    offset: 0,
    total: 10,
    transactions: getTransactionListFixture(),
    totalBenefits: 0,
    totalSales: 0,
    totalShopkeeperDebt: 0,
    totalCommissions: 0,
  });

  fetchBalance = async () => this.balance;
  /**
   * Returns a shared constant and not a new object, so a caller that modified the answer would
   * change it for later calls too.
   */
  getChargeLimits = async () => postTerminaChargeLimitsResponse;
  getTransactionDetail = async () => getTransactionDetailFixture();
  downloadTransactionsReport = async () => 'Mocked download';
  createCashTransaction = async () => '';
  createProductTransaction = async () => getTransactionResponseFixture();
  createServiceTransaction = async () => mockPOSTerminalCreateServiceTransactionSuccessfulResponse;
  createInFlightTransaction = answerNothing;
  cancelInFlightTransaction = answerNothing;
  sendReceipt = answerNothing;
  saveTransactionsEventHistory = answerNothing;
}

export class TerminalTolvekRepositoryFake implements TerminalTolvekRepository {
  fetchTransactionErrorDescription = async () => ({
    canBeDisplayed: true,
    id: 'a',
    isAmex: false,
    response: 'Res',
    userText: 'Text',
  });

  fetchPaymentFeatures = async () => ({
    shopkeeperId: '3b0fa7ed-c918-4c57-adfe-f07a64c24cce',
    charge: true,
    pay: true,
    myProfile: true,
    myCharges: true,
  });

  fetchShouldShowBanner = async () => ({ showBanner: true });
  registerClabeAccount = answerNothing;
  /**
   * The id is text, not a number, so a strict comparison with 4821 would be false.
   */
  checkRegisterMerchant = async () => ({ businessId: '4821' });
  checkUserHasTerminal = async () => ({ hasTpvOrder: true, quantity: 1 });
}

export class BusinessRepositoryFake implements BusinessRepository {
  registerBusiness = async ({ merchant }: { merchant: { name: string } }) => {
    // Has to run before the response is built, so that a refused name rejects and no success
    // answer is returned.
    refuseError(merchant.name);
    return createBusinessRegisterResponse();
  };

  fetchPOSTerminalInformation = async () => mockPOSTerminalInformationResponse;
  registerNoticePrivacy = answerNothing;
  updateClabeAccount = answerNothing;
  registerFiscalData = answerNothing;
  registerTPV = answerNothing;
}
