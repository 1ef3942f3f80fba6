import type { ReactNode } from 'react';

export interface ModalWindowProps {
  /** What a screen reader calls it. */
  label?: string;
  /** The `id` of the element that names it, where there is no `label`. */
  labelledBy?: string;
  /** Going back on Android or with an iPhone's screen reader, Escape in the browser. Without it they do nothing. */
  onBack?: () => void;
  children: ReactNode;
}
