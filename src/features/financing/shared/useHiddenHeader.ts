import { NavigationContext } from '@react-navigation/native';
import { useContext, useLayoutEffect } from 'react';

/** The screen has no header for as long as the caller is drawn. */
export function useHiddenHeader() {
  const navigation = useContext(NavigationContext);
  useLayoutEffect(() => {
    navigation?.setOptions({ headerShown: false });
    return () => navigation?.setOptions({ headerShown: true });
  }, [navigation]);
}
