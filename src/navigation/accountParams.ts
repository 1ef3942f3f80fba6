import type { AddressMarker } from '@/domain/location';
import type { BillerCategoryType } from '@/domain/sales/vocabulary';
import {
  MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS as AddressRoute,
  MY_BUSINESS_INFORMATION_EDIT_SCREENS,
  MY_BUSINESS_INFORMATION_SCREENS,
  MyBusinessFlowScreen,
} from './routes';

export interface TransactionDetailParams {
  transactionId: string;
  /** Of service sales only. */
  transactionCategory?: BillerCategoryType;
  /** Absent while it is not known, and for a shop that is no card merchant. */
  pragaBusinessId?: number;
}

/** Where the shop stands now; without markers when it could not be placed on the map. */
interface CurrentInformation {
  location: { markers?: AddressMarker[] };
}

export interface AccountRouteParams {
  [MyBusinessFlowScreen.TRANSACTION_DETAIL]: TransactionDetailParams;
  [MY_BUSINESS_INFORMATION_SCREENS.EDIT]: {
    screen: keyof typeof MY_BUSINESS_INFORMATION_EDIT_SCREENS;
    currentInformation: CurrentInformation;
  };
  [MY_BUSINESS_INFORMATION_EDIT_SCREENS.ADDRESS]: { currentInfo?: CurrentInformation };
  [AddressRoute.INPUT_SOURCE]: { locationInput: 'map' | 'manual'; previousMarkers?: AddressMarker[] };
}
