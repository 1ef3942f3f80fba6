import { useLayoutEffect, type ComponentProps, type ReactNode } from 'react';
import { Modal } from 'react-native';
import { ModalWindow } from '@/platform/ModalWindow';
import type { ModalWindowProps } from '@/platform/modalWindowProps';
import { useIsFocused } from '@/ports/accessors';
import { letDoubleTapPass, TouchGround } from '../layout/TouchGround';

interface Leaving {
  /** It goes gradually, and takes no touches any more. */
  isLeaving?: boolean;
}

/** What it uncovers as it goes stands under the finger, too. */
function Inside({ isLeaving = false, children }: Leaving & { children: ReactNode }) {
  useLayoutEffect(() => {
    letDoubleTapPass();
    // By the time that it is gone, the latest touch may be one on what has come after it.
    return isLeaving ? undefined : letDoubleTapPass;
  }, [isLeaving]);
  return <TouchGround>{children}</TouchGround>;
}

/**
 * A window that belongs to the calling screen. A link may open another screen meanwhile, over which it would stand: it
 * waits until its own is in front again.
 */
export function ScreenWindow({ isLeaving, children, ...window }: Leaving & ModalWindowProps) {
  if (!useIsFocused()) return null;
  return (
    <ModalWindow {...window}>
      <Inside isLeaving={isLeaving}>{children}</Inside>
    </ModalWindow>
  );
}

type PageWindowProps = Pick<
  ComponentProps<typeof Modal>,
  'visible' | 'animationType' | 'aria-label' | 'onShow' | 'onRequestClose' | 'children'
>;

/** The same for one that fills the screen and moves in. */
export function PageWindow({ visible, children, ...window }: PageWindowProps) {
  const isShown = useIsFocused() && visible;
  return (
    <Modal {...window} visible={isShown} statusBarTranslucent navigationBarTranslucent>
      <Inside isLeaving={!isShown}>{children}</Inside>
    </Modal>
  );
}
