import { useIsFocused } from '@/ports/accessors';
import { useAppState } from './useAppState';

/** Whether the calling screen is in front, and the application with it. */
export function useIsSeen() {
  const isAwake = useAppState() !== 'background';
  return useIsFocused() && isAwake;
}
