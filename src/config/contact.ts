import { settings } from './settings';

const setting = (name: string) => settings[name] ?? '';

/** In display form, "(55) 1234 5678", which is also dialled. */
export const TOLVEK_CONTACT_PHONE = setting('TOLVEK_CONTACT_PHONE');
/** In international form, without blanks. */
export const SUPPORT_WHATSAPP_NUMBER = setting('SUPPORT_WHATSAPP_NUMBER');
/** A "mailto:" link. */
export const MAIL_HELP = setting('MAIL_HELP');
export const DEBUG_LOGS_EMAIL = setting('DEBUG_LOGS_EMAIL');
/** The mailbox of operations, with which every shop's service account is activated. */
export const SERVICE_PAYMENT_REGISTRATION_EMAIL = setting('SERVICE_PAYMENT_REGISTRATION_EMAIL');

export const COMPANY_SITE_URL = setting('COMPANY_SITE_URL');
export const PRIVACY_POLICY = `${COMPANY_SITE_URL}/aviso-de-privacidad`;
/** The contract of card processing. */
export const TERMS_AND_CONDITIONS = `${COMPANY_SITE_URL}/contrato_de_procesamiento_de_transacciones`;

export const INSTAGRAM_URI = `instagram://user?username=${setting('INSTAGRAM_PROFILE')}`;
export const INSTAGRAM = setting('INSTAGRAM');
export const FACEBOOK_URI = `fb://page/${setting('FACEBOOK_PAGE')}`;
export const FACEBOOK = setting('FACEBOOK');
export const MESSENGER_URI = setting('MESSENGER_URI');

export const PLAY_STORE_URL = setting('PLAY_STORE_URL');
export const APP_STORE_URL = setting('APP_STORE_URL');
/** Where card numbers are exchanged for tokens. */
export const SECURE_ACCEPTANCE_URL = setting('SECURE_ACCEPTANCE_URL');
/** Where a Propaga credit is paid, without a slash at the end. */
export const PROPAGA_PAYMENT_URL = setting('PROPAGA_PAYMENT_URL');
