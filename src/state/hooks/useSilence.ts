import { LONGEST_SILENCE } from '@/domain/mayHaveBeenDone';
import { useAfter } from './useAfter';

/** Tells when a wait has lasted too long. The request goes on: its late answer still counts. */
export function useSilence(isWaiting: boolean, onSilence: () => void, milliseconds = LONGEST_SILENCE) {
  useAfter(milliseconds, onSilence, isWaiting);
}
