import { getTransactionsUrl } from '@/config/addresses';
import { CanNotConsultBillError } from '@/domain/errors';
import type { Pesos } from '@/domain/money';
import type { BillAmountRequest, BillerElement, BillerInfo } from '@/domain/sales/billers';
import {
  getBillerCategoriesFixture,
  isUtility,
  type BillerCategoryType,
  type UtilitySubcategoryType,
} from '@/domain/sales/vocabulary';
import type { Auth } from '@/ports/Auth';
import type { BillersRepository } from '@/ports/repositories/BillersRepository';
import { Http } from '../http/Http';
import { path, type Query } from '../http/path';

/** The server gives the logo's address alone. */
type Dto<B extends BillerElement> = Omit<B, 'logo'> & { logo?: string };

const withLogo = <B extends BillerElement>(biller: Dto<B>) =>
  ({ ...biller, name: biller.name ?? '', logo: { uri: biller.logo } }) as unknown as B;

export class BillersRepositoryApi implements BillersRepository {
  private readonly http: Http;

  constructor(auth: Auth) {
    this.http = new Http(getTransactionsUrl(), {
      session: auth,
      log: 'Error in BillersRepositoryApi:',
    });
  }

  async fetchUtilitiesSubcategories() {
    const answer = await this.http.get<{ subcategories?: UtilitySubcategoryType[] } | null>(
      path`/v1/subcategories/utilities`,
    );
    return answer?.subcategories ?? [];
  }

  fetchBillers(category: BillerCategoryType, subcategory?: UtilitySubcategoryType) {
    return this.list({ category, subcategory: isUtility(category) ? subcategory : undefined });
  }

  fetchAllBillers() {
    return this.list();
  }

  async fetchBiller(billerId: string) {
    const biller = await this.http.get<Dto<BillerInfo>>(path`/v1/billers/${billerId}`);
    // What names no amount or no reference cannot be sold.
    const variants = (biller.variants ?? []).filter(({ amount, clientIdentifier }) => amount && clientIdentifier);
    return withLogo<BillerInfo>({ ...biller, variants });
  }

  async fetchBillAmount({ clientIdentifier, billerId, variantId }: BillAmountRequest) {
    const answer = await this.http.get<{ amount?: Pesos } | null>(
      path`/v1/billers/${billerId}/variants/${variantId}/details`,
      { query: { clientIdentifier, billerId, variantId } },
    );
    // No amount is not an amount of 0, which is a bill that has been paid.
    if (answer?.amount == null) throw new CanNotConsultBillError();
    return answer.amount;
  }

  getBillerCategories() {
    return getBillerCategoriesFixture();
  }

  private async list(query?: Query) {
    const billers = await this.http.get<Dto<BillerElement>[] | null>(path`/v1/billers`, { query });
    return (billers ?? []).map(withLogo);
  }
}
