import { createContext, useContext, useMemo, type ReactNode } from 'react';
import type { Texts } from './esMxLocale';

export const LocaleType = { ES_MX: 'es-MX', EN_EN: 'en-EN' } as const;
export type LocaleType = (typeof LocaleType)[keyof typeof LocaleType];

export type Locales = Partial<Record<LocaleType, Texts>>;

const TranslationContext = createContext<Texts | undefined>(undefined);

/** Serves the Spanish texts, whatever the phone's language. */
export function TranslationProvider({ locales, children }: { locales: Locales; children: ReactNode }) {
  return <TranslationContext value={locales[LocaleType.ES_MX]}>{children}</TranslationContext>;
}

export function useTranslation() {
  const t = useContext(TranslationContext);
  if (!t) throw new Error('useTranslation must be used within an TranslationProvider');
  return useMemo(() => ({ t }), [t]);
}
