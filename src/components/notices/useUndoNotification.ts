import { useEffect, useRef } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSecondsLeft } from '@/state/hooks/useSecondsLeft';

interface Countdown {
  setIsNotificationShown: (isShown: boolean) => void;
  /** Whole seconds. */
  notificationDismissSeconds: number;
}

/** Counts down from the first drawing, then hides the notice. It ends with the component that uses it. */
export function useUndoNotification({ setIsNotificationShown, notificationDismissSeconds }: Countdown) {
  const { secondsLeft: timer } = useSecondsLeft(notificationDismissSeconds);
  /** How much of the time has passed, from 0 to 1. */
  const animationShareValue = useSharedValue(0);
  const hide = useRef(setIsNotificationShown);

  useEffect(() => {
    hide.current = setIsNotificationShown;
  });

  useEffect(() => {
    animationShareValue.set(
      withTiming(1, { duration: notificationDismissSeconds * 1000, easing: Easing.inOut(Easing.quad) }),
    );
  }, [animationShareValue, notificationDismissSeconds]);

  useEffect(() => {
    if (timer === 0) hide.current(false);
  }, [timer]);

  return { timer, animationShareValue };
}
