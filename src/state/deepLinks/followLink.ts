import type { MenuOptions } from '../../domain/configuration/marketplace';
import { DeepLinkType, type DeepLink, type DeepLinkParams } from '../../domain/deepLinks';
import type { CreditStatus } from '../../domain/financing/creditStatus';
import type { Category } from '../../domain/marketplace/Category';
import { ProductLocationLogic } from '../../domain/marketplace/productAtLocation';
import { GTagSelectItemSource } from '../../domain/tracking/analytics';
import { lookUpScreen } from '../../navigation/financingFlows';
import type { NavigationFlows } from '../../navigation/flows';
import {
  FinancesGiroFlowScreen,
  FinancesPropagaFlowScreen,
  ServiceAndChargesFlowScreen,
} from '../../navigation/routes';
import type { Auth } from '../../ports/Auth';
import type { ProductsRepository } from '../../ports/repositories/ProductsRepository';

/** What a link may need to know; a read that has not answered yet is undefined, one that failed is null. */
export interface LinkData {
  categories?: Category[] | null;
  menuOptions?: MenuOptions | null;
  creditStatus?: CreditStatus | null;
  hasApprovedCredits?: boolean | null;
  isServiceAccountReady?: boolean | null;
  termsAndConditions?: unknown;
}

export interface LinkServices {
  auth: Auth;
  productsRepository: ProductsRepository;
  /** Shows the user that a place could not be read. */
  report: (error: unknown) => void;
}

export type LinkFlows = NavigationFlows<'MARKETPLACE'>;

const needs: Partial<Record<DeepLinkType, (keyof LinkData)[]>> = {
  [DeepLinkType.CATEGORY]: ['categories'],
  [DeepLinkType.CREDIT_ONBOARDING]: ['creditStatus'],
  [DeepLinkType.MY_CREDIT]: ['hasApprovedCredits'],
  [DeepLinkType.FINTECH_ONBOARDING]: ['menuOptions', 'isServiceAccountReady'],
  [DeepLinkType.ADD_FOUNDS]: ['menuOptions', 'isServiceAccountReady'],
};

/** A link waits until what it needs has been read. */
export const canFollow = ({ type, params }: DeepLink, data: LinkData) =>
  [...(needs[type] ?? []), ...(params?.categoryId ? (['categories'] as const) : [])].every(
    (name) => data[name] !== undefined,
  );

/** A web address may carry more behind its id. */
const idOf = (param = '') => param.split(/[?#]/)[0]!;

/** Goes where the link leads; one whose place does not exist for this shop leads nowhere. */
export async function followLink(
  { type, params = {} }: DeepLink,
  flows: LinkFlows,
  data: LinkData,
  services: LinkServices,
): Promise<void> {
  const { currentFlow, homeFlow, rootFlow } = flows;
  const category = data.categories?.find(({ externalId }) => externalId === idOf(params.categoryId));

  switch (type) {
    case DeepLinkType.CATEGORY:
      if (category) currentFlow.pushToCategorySearch({ category });
      return;
    case DeepLinkType.PROMOTIONS:
      if (!params.categoryId) currentFlow.pushToOffersSearch();
      else if (category) currentFlow.pushToOffersSearch({ categoryName: category.name });
      return;
    case DeepLinkType.BRANDS:
    case DeepLinkType.ITEM:
    case DeepLinkType.SUBCATEGORY:
    case DeepLinkType.CUSTOMSECTION:
      return followToProducts(type, params, category, currentFlow, services);
    case DeepLinkType.CREDIT_ONBOARDING:
      return followToLender(idOf(params.creditProvider), rootFlow, data);
    case DeepLinkType.MY_CREDIT:
      if (data.hasApprovedCredits) homeFlow.navigateToMyCredit();
      return;
    case DeepLinkType.FINTECH_ONBOARDING:
      if (data.menuOptions?.pay && !data.isServiceAccountReady) rootFlow.pushToServiceAndCharges({});
      return;
    case DeepLinkType.ADD_FOUNDS:
      if (data.menuOptions?.pay && data.isServiceAccountReady) {
        rootFlow.pushToServiceAndCharges({ screen: ServiceAndChargesFlowScreen.SERVICE_AND_CHARGES_ADD_FOUNDS });
      }
  }
}

/** These ask the catalogue first. */
async function followToProducts(
  type: DeepLinkType,
  { brandId, itemId, subcategoryId, categoryId }: DeepLinkParams,
  category: Category | undefined,
  flow: LinkFlows['currentFlow'],
  { auth, productsRepository, report }: LinkServices,
) {
  try {
    if (type === DeepLinkType.BRANDS) {
      const { name } = await productsRepository.fetchBrand({ externalId: idOf(brandId) });
      flow.pushToBrandSearch({ brandName: name });
    } else if (type === DeepLinkType.SUBCATEGORY) {
      const found = await productsRepository.fetchCategory({ subcategoryId: idOf(subcategoryId) });
      flow.pushToCategorySearch({ category: found, subcategoryId: idOf(subcategoryId) });
    } else if (type === DeepLinkType.CUSTOMSECTION) {
      const { customSectionName } = await productsRepository.fetchCustomSection({ offset: 0 });
      if (!categoryId) flow.pushToCustomSectionProductsSearch({ customSectionName });
      else if (category) {
        flow.pushToCustomSectionProductsSearch({ categoryName: category.name, customSectionName });
      }
    } else {
      const product = await productsRepository.fetchProductDetails(idOf(itemId), true);
      const userLocationId = await auth.getDecodedLocationId();
      const location = product.locations.find(({ locationId }) => locationId === userLocationId);
      if (!location) return;
      flow.pushToProductDetail({
        productId: product.productId,
        categoryName: product.categories.mainCategory.name,
        quantityAvailable: ProductLocationLogic.getRealQuantityAvailable(location, product.displaySize),
        source: GTagSelectItemSource.DEEP_LINK,
      });
    }
  } catch (error) {
    if (type === DeepLinkType.CUSTOMSECTION) console.error('Error fetching the custom section of a link', error);
    else report(error);
  }
}

/** Each lender that has authorised the shop has an onboarding of its own. */
function followToLender(
  provider: string,
  rootFlow: LinkFlows['rootFlow'],
  { creditStatus, termsAndConditions }: LinkData,
) {
  if (!creditStatus?.preAuthorized || creditStatus.preAuthorized !== provider.toUpperCase()) return;
  if (creditStatus.preAuthorized === 'GIRO') {
    rootFlow.pushToFinancesGiro({ screen: FinancesGiroFlowScreen.HOME, creditStatus });
    return;
  }
  const { propagaCreditData, userSegmentation } = creditStatus;
  const screen = lookUpScreen[userSegmentation?.assignedSegmentation as 'A' | 'B'] ?? FinancesPropagaFlowScreen.HOME_B;
  rootFlow.pushToFinancesPropaga(screen, { propagaCreditData, termsAndConditions });
}
