import { useLayoutEffect, type ComponentProps, type ReactNode } from 'react';
import { Modal } from 'react-native';
import { ModalWindow } from '@/platform/ModalWindow';
import type { ModalWindowProps } from '@/platform/modalWindowProps';
import { useIsFocused } from '@/ports/accessors';
import { letDoubleTapPass, TouchGround } from '../layout/TouchGround';

/** What it uncovers as it goes stands under the finger, too. */
function Inside({ children }: { children: ReactNode }) {
  useLayoutEffect(() => {
    letDoubleTapPass();
    return letDoubleTapPass;
  }, []);
  return <TouchGround>{children}</TouchGround>;
}

/**
 * A window that belongs to the calling screen. A link may open another screen meanwhile, over which it would stand: it
 * waits until its own is in front again.
 */
export function ScreenWindow({ children, ...window }: ModalWindowProps) {
  if (!useIsFocused()) return null;
  return (
    <ModalWindow {...window}>
      <Inside>{children}</Inside>
    </ModalWindow>
  );
}

type PageWindowProps = Pick<
  ComponentProps<typeof Modal>,
  'visible' | 'animationType' | 'aria-label' | 'onShow' | 'onRequestClose' | 'children'
>;

/** The same for one that fills the screen and moves in. */
export function PageWindow({ visible, children, ...window }: PageWindowProps) {
  const isFocused = useIsFocused();
  return (
    <Modal {...window} visible={visible && isFocused} statusBarTranslucent navigationBarTranslucent>
      <Inside>{children}</Inside>
    </Modal>
  );
}
