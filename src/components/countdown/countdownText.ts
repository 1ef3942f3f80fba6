export type CountdownMode = 'ss' | 'mm:ss';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "75", or "01:15"; minutes are not capped. */
export const countdownText = (seconds: number, mode: CountdownMode) =>
  mode === 'ss' ? String(seconds) : `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
