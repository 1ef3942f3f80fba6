/*
 * Maps a caught value to translated text through its domain error code.
 */
import { DomainError } from '@/domain/errors';
import { useTranslation } from './TranslationProvider';

/** What a user reads about a failure. */
export function useErrorTranslation() {
  const { t } = useTranslation();
  return {
    translateError: (error: unknown): string | undefined => {
      if (!error) return undefined;
      // Anything but a DomainError, such as a TypeError, gets the UNKNOWN text.
      return t.errors[error instanceof DomainError ? error.code : 'UNKNOWN'];
    },
  };
}
