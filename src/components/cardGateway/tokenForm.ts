import { settings } from '@/config/settings';
import type { Address } from '@/domain/location';
import { withoutCountryCode } from '@/domain/phoneNumber';
import { UserInformation } from '@/domain/session/UserInformation';
import { webCrypto } from '@/platform/webCrypto';

export const SecureAcceptanceLocale = { ES_MX: 'es-mx' } as const;
export const SecureAcceptanceTransactionType = { CREATE_PAYMENT_TOKEN: 'create_payment_token' } as const;
export const SecureAcceptanceCurrenciesAllowed = { MX: 'MXN' } as const;
export const SecureAcceptanceAddressCountryReference = { MX: 'mx' } as const;

/** By the gateway's own field names, in the order in which they are signed. */
type TokenForm = Record<string, string>;

const addressLine = ({ street, number, interiorNumber, colonyOrNeighborhood }: Address) =>
  `${street} ${number.replace('#', '')}${interiorNumber ? ` Int ${interiorNumber}` : ''}, ${colonyOrNeighborhood}`;

/** All fields but the signature. */
export function generateNewBody(user: UserInformation, now = new Date()): TokenForm {
  const address = UserInformation.getAddress(user);
  const fields = {
    access_key: settings.CYBERSOURCE_ACCESS_KEY ?? '',
    profile_id: settings.CYBERSOURCE_PROFILE_ID ?? '',
    transaction_uuid: webCrypto.randomUUID(),
    signed_field_names: '',
    unsigned_field_names: '',
    signed_date_time: now.toISOString().replace(/\.\d+/, ''),
    locale: SecureAcceptanceLocale.ES_MX,
    transaction_type: SecureAcceptanceTransactionType.CREATE_PAYMENT_TOKEN,
    reference_number: webCrypto.randomUUID(),
    amount: '0.00',
    currency: SecureAcceptanceCurrenciesAllowed.MX,
    bill_to_address_city: address?.city ?? '',
    bill_to_address_country: SecureAcceptanceAddressCountryReference.MX,
    bill_to_address_postal_code: address?.zipCode ?? '',
    bill_to_address_line1: address ? addressLine(address) : '',
    bill_to_phone: withoutCountryCode(user.phoneNumber),
  };
  return { ...fields, signed_field_names: Object.keys(fields).join(',') };
}

const written = (fields: TokenForm, separator: string, write: (text: string) => string) =>
  Object.entries(fields)
    .map(([name, value]) => `${write(name)}=${write(value)}`)
    .join(separator);

export const getInformationEncoded = (fields: TokenForm, separator: string) =>
  written(fields, separator, encodeURIComponent);

/** The gateway signs the values as it has decoded them: nothing is encoded here. */
export async function getSignature(fields: TokenForm) {
  const utf8 = (text: string) => new TextEncoder().encode(text);
  // The phone's stand-in takes the same arguments, and has a narrower type.
  const subtle = webCrypto.subtle as unknown as SubtleCrypto;
  const secret = utf8(settings.CYBERSOURCE_SECRET_KEY ?? '');
  const key = await subtle.importKey('raw', secret, { name: 'HMAC', hash: 'SHA-256' }, false, ['sign']);
  const signature = await subtle.sign('HMAC', key, utf8(written(fields, ',', String)));
  return btoa(String.fromCharCode(...new Uint8Array(signature)));
}

/** The body that opens the gateway's page for a new card. It must reach no log and no report. */
export async function generateBodyForToken(user?: UserInformation, now = new Date()) {
  if (!user) return '';
  const fields = generateNewBody(user, now);
  return getInformationEncoded({ ...fields, signature: await getSignature(fields) }, '&');
}
