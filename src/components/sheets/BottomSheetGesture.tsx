import { Portal } from '@gorhom/portal';
import { useId, useRef } from 'react';
import { useIsFocused } from '@/ports/accessors';
import type { BottomSheetProps } from '@/ports/components';
import { useIsDrawn } from '../modals/useIsDrawn';
import { Sheet } from './Sheet';

/**
 * The sheet behind the `BottomSheet` port. Its owner alone opens and closes it.
 * All sheets under one portal provider share one place, which the newest takes.
 */
export function BottomSheetGesture(props: BottomSheetProps) {
  const id = useId();
  const isInPlace = useRef(true);
  // Asked here: the portal leads out of the screen, to where nobody knows whether that is in front.
  const isFocused = useIsFocused();
  if (!useIsDrawn(props.isVisible) || !isFocused) return null;

  // A sheet that has lost the place neither takes it back nor clears it.
  const ifInPlace = (act: () => void) => {
    if (isInPlace.current) act();
  };
  const setInPlace = (isHere: boolean) => {
    isInPlace.current = isHere;
  };
  // At once: its owner may change it again before it is first drawn.
  const takePlace = (enter: () => void) => {
    setInPlace(true);
    enter();
  };
  return (
    <Portal name="bottom-sheet" handleOnMount={takePlace} handleOnUpdate={ifInPlace} handleOnUnmount={ifInPlace}>
      <Sheet key={id} {...props} nameId={id} onPlace={setInPlace} />
    </Portal>
  );
}
