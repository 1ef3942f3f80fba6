import { useEffect, useEffectEvent } from 'react';
import { onBackKey } from '@/platform/backKey';
import { useIsFocused } from '@/ports/accessors';

interface BackButtonSettings {
  disableBack?: boolean;
  /** True swallows the press. */
  customHandler?: () => boolean;
}

/** Android's back key, while the calling screen is in front: a covered screen must not lock those above it. */
export function useBackButtonHandler({ disableBack = false, customHandler }: BackButtonSettings) {
  const isListening = useIsFocused() && (disableBack || Boolean(customHandler));
  const onPress = useEffectEvent(() => disableBack || (customHandler?.() ?? false));
  useEffect(() => (isListening ? onBackKey(() => onPress()) : undefined), [isListening]);
}

/** The key closes what is open on the calling screen. */
export function useBackCloses(isOpen: boolean, close: () => void) {
  const closeIt = () => {
    close();
    return true;
  };
  useBackButtonHandler({ customHandler: isOpen ? closeIt : undefined });
}
