/** Rounded to two decimals. */
export const parseAmount = (amount: number) => Number(amount.toFixed(2));

export const cleanNullishNumber = (amount?: number | null) => amount ?? 0;

/** The number with at least so many digits. */
export const toFixedIntegerDigits = (number: number, width: number, pad = '0') => {
  const text = String(number);
  return pad.repeat(Math.max(0, width - text.length)) + text;
};

/** A whole number's digits in groups of three: "1234567" as "1,234,567". */
export const withThousands = (whole: string, separator = ',') => whole.replace(/\B(?=(\d{3})+$)/g, separator);

/** A typed amount with its point. Some keyboards have none: a comma with at most two digits behind it is one. */
export const withDecimalPoint = (text: string) =>
  text.replace(
    /^((?:[^.]|\.(?=\d{3}\D))*?),(\d{0,2})\D*$/,
    (_, whole: string, cents: string) => `${whole.replaceAll('.', ',')}.${cents}`,
  );

export const applyRate = (amount: number, percent: number) => parseAmount((amount * percent) / 100);

/** "1h 5m 3s", without the parts that are 0. */
export const formatCountDown = ({ hours, minutes, seconds }: { hours?: number; minutes?: number; seconds?: number }) =>
  [hours && `${hours}h`, minutes && `${minutes}m`, seconds && `${seconds}s`].filter(Boolean).join(' ');
