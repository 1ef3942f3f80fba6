import type { MenuOptions, TermsDocument } from '@/domain/configuration/marketplace';
import { DeepLinkType, type DeepLink, type DeepLinkParams } from '@/domain/deepLinks';
import type { CreditStatus } from '@/domain/financing/creditStatus';
import type { Category } from '@/domain/marketplace/Category';
import { availableAt, locationOf } from '@/domain/marketplace/productAtLocation';
import { GTagSelectItemSource } from '@/domain/tracking/analytics';
import { welcomePageOf } from '@/navigation/financingFlows';
import type { NavigationFlows } from '@/navigation/flows';
import { FinancesGiroFlowScreen, ServiceAndChargesFlowScreen } from '@/navigation/routes';
import type { Auth } from '@/ports/Auth';
import type { ProductsRepository } from '@/ports/repositories/ProductsRepository';

/** What a link may need to know; a read that has not answered yet is undefined, one that failed is null. */
export interface LinkData {
  categories?: Category[] | null;
  menuOptions?: MenuOptions | null;
  isServiceAccountReady?: boolean | null;
  termsAndConditions?: TermsDocument | null;
  /** A credit link outlasts a failure of these two: they are read again when the connection is back. */
  creditStatus?: CreditStatus;
  hasApprovedCredits?: boolean;
}

interface LinkServices {
  auth: Auth;
  productsRepository: ProductsRepository;
  /** Shows the user that a place could not be read. */
  report: (error: unknown) => void;
}

export type LinkFlows = NavigationFlows<'MARKETPLACE'>;

const needs: Partial<Record<DeepLinkType, (keyof LinkData)[]>> = {
  [DeepLinkType.CATEGORY]: ['categories'],
  [DeepLinkType.CREDIT_ONBOARDING]: ['creditStatus', 'termsAndConditions'],
  [DeepLinkType.MY_CREDIT]: ['hasApprovedCredits'],
  [DeepLinkType.FINTECH_ONBOARDING]: ['menuOptions', 'isServiceAccountReady'],
  [DeepLinkType.ADD_FOUNDS]: ['menuOptions', 'isServiceAccountReady'],
};

/** A link waits until what it needs has been read. */
export const canFollow = ({ type, params }: DeepLink, data: LinkData) =>
  [...(needs[type] ?? []), ...(params?.categoryId ? (['categories'] as const) : [])].every(
    (name) => data[name] !== undefined,
  );

/** An address may carry more behind its id. */
const idsOf = (params: DeepLinkParams = {}): DeepLinkParams =>
  Object.fromEntries(Object.entries(params).map(([name, param]) => [name, param.split(/[?#]/)[0]]));

/** Goes where the link leads; one whose place does not exist for this shop leads nowhere. */
export async function followLink(
  link: DeepLink,
  flows: LinkFlows,
  data: LinkData,
  services: LinkServices,
): Promise<void> {
  const { type } = link;
  const params = idsOf(link.params);
  const { currentFlow, homeFlow, rootFlow } = flows;
  const category = data.categories?.find(({ externalId }) => externalId === params.categoryId);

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
      return followToLender(params.creditProvider, rootFlow, data);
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
      return;
    case DeepLinkType.NONE:
      return;
    default:
      // A new type does not compile until it leads somewhere.
      return type satisfies never;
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
    if (brandId) {
      const { name } = await productsRepository.fetchBrand({ externalId: brandId });
      flow.pushToBrandSearch({ brandName: name });
    } else if (subcategoryId) {
      const found = await productsRepository.fetchCategory({ subcategoryId });
      flow.pushToCategorySearch({ category: found, subcategoryId });
    } else if (type === DeepLinkType.CUSTOMSECTION) {
      const { customSectionName } = await productsRepository.fetchCustomSection({ offset: 0 });
      if (!categoryId) flow.pushToCustomSectionProductsSearch({ customSectionName });
      else if (category) {
        flow.pushToCustomSectionProductsSearch({ categoryName: category.name, customSectionName });
      }
    } else if (itemId) {
      const product = await productsRepository.fetchProductDetails(itemId, true);
      const userLocationId = await auth.getDecodedLocationId();
      if (!locationOf(product, userLocationId)) return;
      flow.pushToProductDetail({
        productId: product.productId,
        categoryName: product.categories.mainCategory?.name,
        quantityAvailable: availableAt(product, userLocationId),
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
  provider: string | undefined,
  rootFlow: LinkFlows['rootFlow'],
  { creditStatus, termsAndConditions }: LinkData,
) {
  if (!provider || creditStatus?.preAuthorized !== provider.toUpperCase()) return;
  const { preAuthorized, propagaCreditData } = creditStatus;
  if (preAuthorized === 'GIRO') {
    rootFlow.pushToFinancesGiro({ screen: FinancesGiroFlowScreen.HOME, creditStatus });
  } else if (preAuthorized === 'PROPAGA') {
    const screen = welcomePageOf(creditStatus);
    rootFlow.pushToFinancesPropaga(screen, { propagaCreditData, termsAndConditions: termsAndConditions ?? undefined });
  }
}
