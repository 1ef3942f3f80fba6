import { useLayoutEffect, useState } from 'react';
import { Modal } from 'react-native';
import type { ModalWindowProps } from './modalWindowProps';

/** How each open window is told whether another covers it; the topmost is the last. */
const windows = new Set<(isCovered: boolean) => void>();
const tellAll = () => [...windows].forEach((tell, index) => tell(index < windows.size - 1));

/** A dialog of the page: it holds the focus while it is drawn, and then gives it back. */
export function ModalWindow({ label, labelledBy, onBack, children }: ModalWindowProps) {
  const [isCovered, setIsCovered] = useState(false);
  useLayoutEffect(() => {
    windows.add(setIsCovered);
    tellAll();
    return () => {
      windows.delete(setIsCovered);
      tellAll();
    };
  }, []);
  return (
    <Modal
      transparent
      onRequestClose={onBack}
      aria-label={label}
      aria-labelledby={label ? undefined : labelledBy}
      aria-hidden={isCovered}
    >
      {children}
    </Modal>
  );
}
