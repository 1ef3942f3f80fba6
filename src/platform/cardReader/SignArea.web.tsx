import type { SignAreaProps } from './signAreaProps';

/** No browser has the card reader's kit. */
export const SignArea = (_: SignAreaProps) => null;
