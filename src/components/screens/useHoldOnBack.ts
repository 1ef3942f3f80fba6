import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useBackButtonHandler } from './useBackButtonHandler';

const WAYS_BACK = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/**
 * While `isHeld`, no key, gesture or header arrow goes back from the calling screen; `onAttempt` hears of each try. What a
 * press has begun holds from then on, not from the next drawing: there `isHeld` is a function, asked at each try.
 *
 * Steps that name their route still lead on, and so does a way back that is taken inside `pass`, or on a later screen. With
 * `holdsSteps` steps are held too, and only a reset, such as the end of the session, takes the screen away.
 */
export function useHoldOnBack(isHeld: boolean | (() => boolean), onAttempt?: () => void, { holdsSteps = false } = {}) {
  const navigation = useContext(NavigationContext);
  const isPassing = useRef(false);

  const swallow = () => {
    if (!(isHeld instanceof Function ? isHeld() : isHeld)) return false;
    onAttempt?.();
    return true;
  };
  // With nothing below the screen the key would close the application.
  useBackButtonHandler({ customHandler: isHeld ? swallow : undefined });

  const isWayOut = (way: string) => (holdsSteps ? way !== 'RESET' : WAYS_BACK.includes(way));
  const holds = useEffectEvent(
    (way: string) => !isPassing.current && navigation?.isFocused() && isWayOut(way) && swallow(),
  );
  useEffect(
    () =>
      navigation?.addListener('beforeRemove', (event) => {
        if (holds(event.data.action.type)) event.preventDefault();
      }),
    [navigation],
  );

  return {
    pass: (goBack: () => void) => {
      isPassing.current = true;
      goBack();
      isPassing.current = false;
    },
  };
}
