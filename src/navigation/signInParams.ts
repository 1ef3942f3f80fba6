import type { Address, Location } from '@/domain/location';
import type { ValidationType } from '@/domain/session/accessCode';
import type { BusinessCategory } from '@/domain/shop';
import { OnboardingFlowScreen, RegistrationFlowScreen as Route } from './routes';

export interface AccessCodeParams {
  phoneNumber: string;
  validationType: ValidationType;
}

export interface SignInRouteParams {
  [OnboardingFlowScreen.VALIDATE_ACCESS_CODE]: AccessCodeParams;
  [Route.ZIP_CODE_CHECK_COVERAGE]: { sendAddress?: boolean; zipCode: string };
  [Route.SEARCH_YOUR_SHOP_ADDRESS]: ShopAddressParams;
  [Route.YOUR_SHOP_ADDRESS]: ShopAddressParams;
  [Route.YOUR_SHOP]: Pick<NewShopParams, 'address' | 'location'>;
  [Route.CREATING_SHOP]: NewShopParams;
  [Route.CLIENT_ID_VERIFICATION]: { address: Partial<Address> };
  [Route.REACTIVATE_ACCOUNT]: { phoneNumber?: string };
}

/** What a registration knows of the shop so far. */
interface ShopAddressParams {
  address?: Partial<Address>;
  location?: Location;
  markerIndex?: number;
  sendAddress?: boolean;
  netsuiteShopInfo?: unknown;
}

export interface NewShopParams {
  address: Address;
  nameShop: string;
  businessCategory: BusinessCategory;
  netsuiteExternalId?: string;
  location: Location;
}
