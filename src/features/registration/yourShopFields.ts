import { AddressErrorType, isValidTextField } from '@/domain/shopAddress';
import type { BusinessCategory } from '@/domain/shop';

export const YourShopKey = { NAME: 'name', CATEGORY: 'category' } as const;
export type YourShopKey = (typeof YourShopKey)[keyof typeof YourShopKey];

export const YourShopErrorType = AddressErrorType;
export type YourShopErrorType = AddressErrorType;

export interface YourShopForm {
  name: string;
  category: BusinessCategory | '';
}

export function getYourShopFieldError(value: string | null | undefined, key: YourShopKey): YourShopErrorType | null {
  if (!value?.trim()) return YourShopErrorType.MISSING;
  return key === YourShopKey.NAME && !isValidTextField(value) ? YourShopErrorType.FORMAT : null;
}
