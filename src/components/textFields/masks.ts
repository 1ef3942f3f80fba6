import { withDecimalPoint, withThousands } from '@/domain/numbers';
import { nationalNumber, PHONE_LENGTH } from '@/domain/phoneNumber';
import { digitsOf } from '@/domain/text';

/** A text that someone is typing, with the place of the caret in it. */
export interface Edit {
  text: string;
  caret: number;
}

export const MaskType = { CUSTOM: 'custom', MONEY: 'money' } as const;
export type MaskType = (typeof MaskType)[keyof typeof MaskType];

export interface MaskOptions {
  /** For "custom": each 9 takes one digit, the rest is put in between, as in "99 9999 9999". */
  mask?: string;
  /** For "money": what stands in front of the amount. */
  unit?: string;
}

/** One key more than there is room for is not taken. A longer text stays whole, and the form finds fault with it. */
export function isKeyTooMany(before: string, after: string, room = Infinity) {
  const place = [...after].findIndex((key, index) => key !== before[index]);
  return after.length > room && after.slice(0, place) + after.slice(place + 1) === before;
}

interface Mask {
  /** What the field shows after an edit. `before` is what it has shown, the newest first. */
  type(edit: Edit, before?: string[]): Edit;
  /** The finished form of a text: what the caller gets, and what a field shows that nobody types in. */
  finish(text: string): string;
}

function digitMask(pattern: string): Mask {
  const room = digitsOf(pattern).length;
  const isPhone = room === PHONE_LENGTH;

  /** Nothing is put in after the last digit, so that deleting there always takes a digit. */
  function draw(digits: string) {
    let drawn = '';
    let taken = 0;
    for (const slot of pattern) {
      if (taken === digits.length) break;
      drawn += slot === '9' ? digits[taken++] : slot;
    }
    return drawn + digits.slice(taken);
  }

  function type({ text, caret }: Edit, [shown = '']: string[] = []): Edit {
    const typed = digitsOf(text);
    const digits = isPhone ? nationalNumber(typed) : typed;
    const place = Math.max(0, digitsOf(text.slice(0, caret)).length - (typed.length - digits.length));
    // A phone number that is typed with its country code has more digits until it is complete.
    const isFull = isKeyTooMany(digitsOf(shown), digits, room) && !(isPhone && digits.startsWith('52'));
    return isFull
      ? { text: shown, caret: draw(digits.slice(0, place - 1)).length }
      : { text: draw(digits), caret: draw(digits.slice(0, place)).length };
  }

  return { type, finish: (text) => type({ text, caret: text.length }).text };
}

/**
 * Digits are pesos until a point is typed. What is shown while typing has the decimals typed so far; the finished form
 * always has two.
 */
function moneyMask(unit = ''): Mask {
  /** Digits and the first point. */
  const bare = (text: string) => text.replace(/[^\d.]/g, '').replace(/(?<=\..*)\./g, '');

  function draw(amount: string) {
    if (!amount) return '';
    const [whole = '', ...decimals] = amount.split('.');
    return [unit + withThousands(whole.replace(/^0+(?=\d)/, '') || '0'), ...decimals].join('.');
  }

  /** Whether a comma was put in between thousands: deletions may have left two digits behind it. */
  function isOldComma({ text, caret }: Edit, before: string[]) {
    const upToComma = text.slice(0, text.lastIndexOf(',') + 1);
    const isTyped = upToComma.length === caret && text.length > (before[0]?.length ?? 0);
    const origin = before.find((shown) => shown.startsWith(upToComma));
    return !isTyped && origin !== undefined && withDecimalPoint(origin) === origin;
  }

  function typePointed({ text, caret }: Edit): Edit {
    const typed = bare(text);
    const amount = typed.replace(/(?<=\.\d\d)\d+/, '');
    const shown = draw(amount);

    const [before, after] = [text.slice(0, caret), text.slice(caret)];
    let behindCaret = (before.includes('.') ? digitsOf(after) : bare(after)).length - (typed.length - amount.length);
    let position = shown.length;
    while (behindCaret > 0 && position > unit.length) if (shown[--position] !== ',') behindCaret--;
    return { text: shown, caret: shown[position - 1] === ',' ? position - 1 : position };
  }

  function type(edit: Edit, before: string[] = []) {
    const { text, caret } = edit;
    const pointed = isOldComma(edit, before) ? text : withDecimalPoint(text);
    const typed = typePointed({ text: pointed, caret });
    // As long as a third digit can make thousands of it, the comma stays.
    const isOpen = pointed !== text && /^\D*[1-9]\d{0,2}\./.test(typed.text);
    return isOpen ? { ...typed, text: typed.text.replace('.', ',') } : typed;
  }

  function finish(text: string) {
    const { text: shown } = typePointed({ text: withDecimalPoint(text), caret: text.length });
    const [whole, decimals = ''] = shown.split('.');
    return shown && `${whole}.${decimals.padEnd(2, '0')}`;
  }

  return { type, finish };
}

export const createMask = (type: MaskType, { mask = '', unit }: MaskOptions = {}) =>
  type === MaskType.MONEY ? moneyMask(unit) : digitMask(mask);
