import { Modal } from 'react-native';
import type { ModalWindowProps } from './modalWindowProps';

/** A dialog of the page: it holds the focus while it is drawn, and then gives it back. */
export const ModalWindow = ({ label, labelledBy, onBack, children }: ModalWindowProps) => (
  <Modal transparent onRequestClose={onBack} aria-label={label} aria-labelledby={label ? undefined : labelledBy}>
    {children}
  </Modal>
);
