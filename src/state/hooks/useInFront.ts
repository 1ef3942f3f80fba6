import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * For what a touch or a digit does: on a screen that has been left it does nothing. A busy phone may hand over the back
 * key and then a press before it draws, so the navigation's newest state is asked, not the drawn one.
 */
export function useInFront() {
  const navigation = useContext(NavigationContext);
  return <Args extends unknown[]>(act: (...args: Args) => void) =>
    (...args: Args) => {
      if (navigation?.isFocused() ?? true) act(...args);
    };
}
