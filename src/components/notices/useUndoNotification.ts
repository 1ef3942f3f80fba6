import { useEffect, useRef, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

interface Countdown {
  setIsNotificationShown: (isShown: boolean) => void;
  /** Whole seconds. */
  notificationDismissSeconds: number;
}

/** Counts down from the first drawing, then hides the notice. It ends with the component that uses it. */
export function useUndoNotification({ setIsNotificationShown, notificationDismissSeconds }: Countdown) {
  const [timer, setTimer] = useState(notificationDismissSeconds);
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
    const interval = setInterval(() => setTimer((left) => Math.max(0, left - 1)), 1000);
    return () => clearInterval(interval);
  }, [animationShareValue, notificationDismissSeconds]);

  useEffect(() => {
    if (timer === 0) hide.current(false);
  }, [timer]);

  return { timer, animationShareValue };
}
