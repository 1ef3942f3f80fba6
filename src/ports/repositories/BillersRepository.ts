import type { Pesos } from '@/domain/money';
import type { BillAmountRequest, BillerElement, BillerInfo } from '@/domain/sales/billers';
import type { BillerCategoryType, UtilitySubcategoryType } from '@/domain/sales/vocabulary';

export interface BillersRepository {
  fetchUtilitiesSubcategories(): Promise<UtilitySubcategoryType[]>;
  /** The subcategory counts for utilities only. */
  fetchBillers(category: BillerCategoryType, subcategory?: UtilitySubcategoryType): Promise<BillerElement[]>;
  fetchAllBillers(): Promise<BillerElement[]>;
  fetchBiller(billerId: string): Promise<BillerInfo>;
  /** What the customer owes; 0 when the bill is paid. */
  fetchBillAmount(request: BillAmountRequest): Promise<Pesos>;
  getBillerCategories(): BillerCategoryType[];
}
