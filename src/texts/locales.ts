import { esMxLocale } from './esMxLocale';
import type { Locales } from './TranslationProvider';

/** There are no English texts. */
const enEnLocale = esMxLocale;

export const locales = { 'es-MX': esMxLocale, 'en-EN': enEnLocale } satisfies Locales;
