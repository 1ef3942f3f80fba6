/*
 * Talks to two services under one session: the payments service for the options, features and
 * fiscal types a shop can use, and the core service for its saved cards. Nullable answers are
 * normalised where they arrive, so callers get lists they can iterate over. Other answers and
 * failures go on as the HTTP client delivers them.
 */
import { getApiCoreUrl, getPaymentsUrl } from '@/config/addresses';
import type { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import type { SavedCardsPage, SavedCardsParams } from '@/domain/savedCards';
import type { Auth } from '@/ports/Auth';
import type { PaymentsRepository } from '@/ports/repositories/PaymentsRepository';
import { bodyFailure } from '../http/failures';
import { Http } from '../http/Http';
import { path } from '../http/path';

export class PaymentsRepositoryApi implements PaymentsRepository {
  private readonly http: Http;
  /** Saved cards are kept by the core service. */
  private readonly core: Http;

  constructor(private readonly auth: Auth) {
    this.http = new Http(getPaymentsUrl(), { session: auth, log: 'Error in PaymentsRepositoryApi:' });
    this.core = new Http(getApiCoreUrl(), { session: auth, raw: true });
  }

  async fetchPaymentOptions() {
    const answer = await this.http.get<{ paymentOptions?: { name: PaymentOptionName; active: boolean }[] } | null>(
      path`/payments/options`,
    );
    // An answer of null, or one without the list, counts as no options. Of card (active) and cash
    // (inactive) only card is returned, as a bare name.
    return (answer?.paymentOptions ?? []).filter(({ active }) => active).map(({ name }) => name);
  }

  fetchEnabledFeatures() {
    return this.http.get<{ enabledFeatures: { name: string; status: boolean }[] }>(path`/payments/toggle-features`);
  }

  fetchFiscalTypes() {
    return this.http.get<{ fiscalTypes: { id: string; description: string }[] }>(path`/fiscal-types`, {
      failure: bodyFailure,
    });
  }

  async fetchPaymentMethods({ numberOfItems, offset }: SavedCardsParams) {
    // The owner comes from the session, not from the caller, so the cards asked for are those of
    // whoever is signed in.
    const ownerId = await this.auth.getUserId();
    const page = await this.core.get<SavedCardsPage | null>(path`v1/payment-methods`, {
      query: { offset, ownerId, numberOfItems },
    });
    // The order of the spreads matters: the requested values come first as defaults, the answer
    // overrides them, and the list comes last so that a null one cannot get through. A null answer
    // to 10 items from 0 gives numberOfItems 10, offset 0, total 0 and no cards.
    return { numberOfItems, offset, total: 0, ...page, paymentMethods: page?.paymentMethods ?? [] };
  }

  async deleteCreditCard(id: string) {
    await this.core.post(path`v1/payment-methods/${id}`);
  }
}
