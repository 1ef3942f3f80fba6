import { NoCompanyRegisteredError } from '@/domain/errors';
import { withCity } from '@/domain/location';
import type {
  NetsuiteExternalIdInfo,
  Profile,
  UserInformation,
  UserInformationShop,
} from '@/domain/session/UserInformation';

interface ShopDto extends Omit<UserInformationShop, 'label' | 'value'> {
  name: string;
  netsuiteId?: string;
}

export interface UserDto extends Omit<UserInformation, 'company' | 'profile' | 'registrationDate' | 'shopNetsuiteId'> {
  company?: { shops?: ShopDto[] | null } | null;
  profile?: Partial<Profile> | null;
  registrationDate?: string;
}

const cleanUnknows = (value?: string | null) => (value && value.trim().toLowerCase() !== 'unknown' ? value : '');

/** An absent or unreadable text is no date: one that is not valid would break the page that formats it. */
function dateOf(text?: string) {
  const date = new Date(text ?? NaN);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

const profileDtoToProfile = (profile?: Partial<Profile> | null): Profile => ({
  fullName: cleanUnknows(profile?.fullName),
  name: cleanUnknows(profile?.name),
  fatherLastName: cleanUnknows(profile?.fatherLastName),
  motherLastName: cleanUnknows(profile?.motherLastName),
  birthDate: cleanUnknows(profile?.birthDate),
  imageUrl: cleanUnknows(profile?.imageUrl),
});

const shopDtoToShop = (shop: ShopDto): UserInformationShop => ({
  id: shop.id,
  label: shop.name,
  value: shop.id,
  validationStatus: shop.validationStatus,
  address: shop.address && withCity(shop.address),
  position: shop.position,
  netsuiteExternalId: shop.netsuiteExternalId,
  deliveryDay: shop.deliveryDay,
  businessCategory: shop.businessCategory,
});

export function userDtoToUserInformation({ company, profile, registrationDate, ...user }: UserDto): UserInformation {
  if (!company) throw new NoCompanyRegisteredError();
  const shops = company.shops ?? [];
  return {
    ...user,
    company: { shops: shops.map(shopDtoToShop) },
    profile: profileDtoToProfile(profile),
    registrationDate: dateOf(registrationDate),
    shopNetsuiteId: shops[0]?.netsuiteId,
  };
}

export function userDtoToNetsuiteExternalIdInfo({
  company,
  profile,
  registrationDate,
  ...client
}: UserDto): NetsuiteExternalIdInfo {
  if (!company) throw new NoCompanyRegisteredError();
  return {
    ...client,
    company: {
      shops: (company.shops ?? []).map(({ id, name, validationStatus, address }) => ({
        label: name,
        value: id,
        validationStatus,
        address,
      })),
    },
    profile: { fullName: profile?.fullName ?? '' },
    registrationDate: dateOf(registrationDate),
  };
}
