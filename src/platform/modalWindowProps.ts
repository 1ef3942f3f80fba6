import type { ReactNode } from 'react';

export interface ModalWindowProps {
  /** What a screen reader calls it. */
  label?: string;
  /** The `id` of the element that names it, where there is no `label`. */
  labelledBy?: string;
  children: ReactNode;
}
