import { Linking } from 'react-native';
import {
  COMPANY_SITE_URL,
  FACEBOOK,
  FACEBOOK_URI,
  INSTAGRAM,
  INSTAGRAM_URI,
  MESSENGER_URI,
  PRIVACY_POLICY,
  SUPPORT_WHATSAPP_NUMBER,
  TOLVEK_CONTACT_PHONE,
} from '@/config/contact';
import { UnableToOpenMessengerError, UnableToOpenWhatsappError } from '@/domain/errors';
import { removeSpaces } from '@/domain/text';
import type { ContactManager } from '@/ports/device';

const open = async (address: string) => void (await Linking.openURL(address));

const openOrFail = (address: string, failure: Error) =>
  open(address).catch(() => {
    throw failure;
  });

/** Each opens one address outside the application. */
export class ContactManagerNative implements ContactManager {
  /** Older iPhones take an address with a blank for a file. */
  openPhone = () => open(`tel:${removeSpaces(TOLVEK_CONTACT_PHONE)}`);
  openInstagram = () => open(INSTAGRAM_URI).catch(() => open(INSTAGRAM));
  openWhatsapp = () => openOrFail(`https://wa.me/${SUPPORT_WHATSAPP_NUMBER}`, new UnableToOpenWhatsappError());
  openFacebook = () => open(FACEBOOK_URI).catch(() => open(FACEBOOK));
  openMessenger = () => openOrFail(MESSENGER_URI, new UnableToOpenMessengerError());
  openPrivacyPolicy = () => open(`${PRIVACY_POLICY}/`);
  openTermsConditions = () => open(`${COMPANY_SITE_URL}/terminos-y-condiciones/`);
}
