/*
 * Covers paying bills and top-ups from a shop's balance: onboarding, finding billers, checking a
 * reference, paying, sending receipts, depositing and reading past movements. Lists go through one
 * private helper that turns null into an empty list, and billers pass a second one that drops
 * offers that cannot be paid. Calls safe to send again are marked REPEATABLE; registration,
 * payment and deposit are not. A payment is also logged, both when it succeeds and when it is
 * refused, with the purchased code removed.
 */
import { getServicePaymentUrl } from '@/config/addresses';
import { LedgerNotFoundError, UnknownError } from '@/domain/errors';
import type {
  ServicePaymentBalance,
  ServicePaymentFlow,
  ServicePaymentRegistration,
  ServicePaymentTab,
  ServicePaymentUser,
} from '@/domain/services/account';
import {
  parseBillerServiceResponse,
  type BillerGroup,
  type BillerService,
  type TopUpSubcategory,
} from '@/domain/services/billers';
import type { AccreditationDay, BankDeposit, BankDepositResult, ServicePaymentBank } from '@/domain/services/deposits';
import {
  getTransactionHistoryQueryParams,
  parsePaymentMovementsResponse,
  type PaymentMovementsDto,
  type TransactionHistoryFilter,
} from '@/domain/services/movements';
import type {
  PaymentTransactionResult,
  ProofOfPayment,
  ReferenceToVerify,
  ReferenceVerification,
  ServicePaymentTransaction,
} from '@/domain/services/payments';
import type { Auth } from '@/ports/Auth';
import type { ServicePaymentRepository } from '@/ports/repositories/ServicePaymentRepository';
import { domainFailure, type Answer } from '../http/failures';
import { Http, REPEATABLE } from '../http/Http';
import { path, type Path, type Query } from '../http/path';

export class ServicePaymentRepositoryApi implements ServicePaymentRepository {
  private readonly http: Http;

  constructor(auth: Auth) {
    this.http = new Http(getServicePaymentUrl(), { session: auth });
  }

  fetchServicePaymentFlow() {
    return this.http.get<ServicePaymentFlow>(path`service-payment-flow`);
  }

  registerUserServicePayment(registration: ServicePaymentRegistration) {
    return this.http.post<ServicePaymentUser>(path`user/onboarding`, registration);
  }

  async fetchTabsAndCategories() {
    const tabs = await this.list<ServicePaymentTab>(path`v2/user/fetch-tabs-and-categories`);
    // A tab without a name takes the title of its first section, or an empty string if there is
    // none. Only null and undefined trigger this; a name that is already an empty string stays.
    return tabs.map((tab) => ({
      ...tab,
      tabName: tab.tabName ?? tab.sections?.[0]?.title ?? '',
      sections: (tab.sections ?? []).map((section) => ({
        ...section,
        // A company is asked for by its name. Without one the offers of the last sale's would show.
        content: (section.content ?? []).filter(({ name }) => name),
      })),
    }));
  }

  /** A shop has no ledger before its first deposit. */
  async fetchBalance(): Promise<ServicePaymentBalance> {
    try {
      // The await has to stay inside the try: a promise returned without it would reject after the
      // catch had been left, and a missing ledger would surface as an error. A null answer also
      // counts as a balance of 0.
      return (await this.http.get<ServicePaymentBalance | null>(path`user/balance`)) ?? { balance: 0 };
    } catch (error) {
      if (error instanceof LedgerNotFoundError) return { balance: 0 };
      // Other failures must not read as an empty balance, so they go on to the caller.
      throw error;
    }
  }

  async verifyReference(reference: ReferenceToVerify) {
    const answer = await this.http.post<ReferenceVerification | null>(path`verify-reference`, reference, REPEATABLE);
    // Neither a yes nor a no: it can be asked again.
    if (!answer) throw new UnknownError();
    return answer;
  }

  validateTopUpReference(phoneNumber: ReferenceToVerify) {
    // A phone number is checked by the same request as any other reference, including the error
    // for an empty answer.
    return this.verifyReference(phoneNumber);
  }

  fetchBillersByCategory(subcategory: string) {
    return this.fetchBillers({ subcategory });
  }

  fetchBillersByGroup(group: string) {
    return this.fetchBillers({ group });
  }

  private async fetchBillers(query: { subcategory: string } | { group: string }) {
    // Both biller searches meet here, so unpayable offers are removed before the rest is parsed
    // for the caller.
    return parseBillerServiceResponse(await this.offers(path`billers`, query));
  }

  fetchBillersGroup(category: string, subcategory: string) {
    return this.list<BillerGroup>(path`v2/user/billers-groups`, { category, subcategory });
  }

  async paymentTransaction(payment: ServicePaymentTransaction) {
    // Defined inside the method because both outcomes need it together with this payment: the
    // success path below and the failure callback.
    const log = (answer: Answer) => {
      // Only the answer needs filtering, as the pin comes from the service. The helper drops any
      // property named pin at any depth, and describes a text body by its length alone, such as
      // '27 characters'.
      console.log('Service payment answered:', withoutPin(answer));
      console.log('Service payment asked:', JSON.stringify(payment));
    };
    // Uses send to get the status along with the body for the log. REPEATABLE is deliberately
    // absent: a second identical request could mean a second payment.
    const answer = await this.http.send<PaymentTransactionResult>('POST', path`transactions`, payment, {
      failure: (refusal) => {
        // When there is no refusal to show, nothing is logged, but the error is still built from
        // it on the next line.
        if (refusal) log(refusal);
        return domainFailure(refusal);
      },
    });
    log(answer);
    return answer.body;
  }

  getServicePaymentUser() {
    return this.http.get<ServicePaymentUser>(path`user`);
  }

  getBanks() {
    return this.list<ServicePaymentBank>(path`banks`);
  }

  async getDepositList() {
    const days = await this.list<AccreditationDay>(path`user/inform-accreditation`);
    // A day without deposits may lack its list, so each one gets an empty list to iterate over.
    return days.map((day) => ({ ...day, list: day.list ?? [] }));
  }

  bankDeposit(deposit: BankDeposit) {
    return this.http.post<BankDepositResult>(path`user/inform-accreditation`, deposit);
  }

  fetchTopUpSubCategories(name: string) {
    return this.list<TopUpSubcategory>(path`user/fetch-telecom-subcategories`, { name });
  }

  fetchTopUpBillers(name: string, subcategory: string) {
    // Returns the payable offers as they are, without the parsing that the other biller searches
    // add.
    return this.offers(path`billers/telecom`, { subcategory, name });
  }

  shareProofOfPayment(proof: ProofOfPayment) {
    return this.http.post<{ message: string }>(path`send-receipt`, proof, REPEATABLE);
  }

  async getTransactionHistory(filter?: TransactionHistoryFilter, signal?: AbortSignal) {
    // The filter is optional and so are its parts: a start of March 2024 alone gives monthFrom=3
    // and yearFrom=2024 with no end, and an empty search text is left out.
    const query = getTransactionHistoryQueryParams(filter);
    return parsePaymentMovementsResponse(
      await this.http.get<PaymentMovementsDto | null>(path`transactions`, { query, signal }),
    );
  }

  /** What has no biller or no variant cannot be paid. */
  private async offers(from: Path, query: Query) {
    // Filters after the null check in list, so it can rely on having an array.
    return (await this.list<BillerService>(from, query)).filter(({ biller, variant }) => biller && variant);
  }

  /** Where there is nothing, the service may send null. */
  private async list<Item>(from: Path, query?: Query) {
    return (await this.http.get<Item[] | null>(from, { query })) ?? [];
  }
}

/** What was bought may be a code as good as money. It cannot be told from the rest of an answer that was cut off. */
const withoutPin = ({ status, body }: Answer) =>
  JSON.stringify(
    { status, body: typeof body === 'string' ? `${body.length} characters` : body },
    (name, value: unknown) => (name === 'pin' ? undefined : value),
  );
