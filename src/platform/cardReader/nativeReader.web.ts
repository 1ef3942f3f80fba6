import type { CardReader } from './PragaModule';

/** No browser has the card reader's kit. */
export const nativeReader = (): CardReader | undefined => undefined;
