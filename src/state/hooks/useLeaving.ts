import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useIsGone } from './useIsGone';

/**
 * For what a touch, a digit, an answer or the end of a wait does: once the person has gone on or back it does nothing. A
 * busy phone may hand over the back key and then a press before it draws, so the navigation's newest state is asked.
 */
export function useLeaving() {
  const navigation = useContext(NavigationContext);
  const isGone = useIsGone();
  const hasLeft = () => isGone() || !(navigation?.isFocused() ?? true);
  const inFront =
    <Args extends unknown[]>(act: (...args: Args) => void) =>
    (...args: Args) => {
      if (!hasLeft()) act(...args);
    };
  return { hasLeft, inFront, leave: (step: () => void) => inFront(step)() };
}
