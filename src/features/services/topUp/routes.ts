import type { StackScreenProps } from '@react-navigation/stack';
import type { RouteParams } from '@/navigation/routeParams';

export type TopUpParams = {
  SUB_CATEGORIES: RouteParams['TOP_UP'];
  BILLERS: undefined;
  /** Fills both fields. */
  PHONE_NUMBER: { phoneNumber?: string } | undefined;
  FREQUENT_CONTACTS: undefined;
};

export type TopUpScreenProps<Name extends keyof TopUpParams> = StackScreenProps<TopUpParams, Name>;
