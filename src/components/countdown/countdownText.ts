import { toFixedIntegerDigits } from '@/domain/numbers';

export type CountdownMode = 'ss' | 'mm:ss';

const twoDigits = (value: number) => toFixedIntegerDigits(value, 2);

/** "75", or "01:15"; minutes are not capped. */
export const countdownText = (seconds: number, mode: CountdownMode) =>
  mode === 'ss' ? String(seconds) : `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
