import { typeIntoBox } from './codeDigits';

/** A code as its boxes show it: "12__". */
const boxesOf = (code: string) => [...code].map((digit) => digit.replace('_', ''));

it.each([
  ['a digit moves on', '____', 0, '1', '1___', 1],
  ['the last box keeps the focus', '123_', 3, '4', '1234', 3],
  ['an emptied box keeps the focus', '1234', 1, '', '1_34', undefined],
  ['a letter is ignored', '1___', 1, 'x', '1___', undefined],
  ['a whole code fills all boxes, whichever took it', '9___', 2, '1234', '1234', 3],
  ['behind the digit of a box, too', '9___', 0, '91234', '1234', 3],
  ['a longer number is no code', '12__', 2, '123456', '12__', undefined],
  ['a digit typed after another leaves a full code as it is', '1234', 0, '17', '1234', 1],
  ['a letter typed after a digit is dropped', '1___', 0, '1x', '1___', 1],
  ['digits typed before the focus moved fill the free boxes', '1___', 0, '123', '123_', 3],
  ['and are not taken twice', '12__', 0, '123', '123_', 3],
  ['a digit typed before another takes its place', '1___', 0, '21', '2___', 1],
])('%s', (_, before, index, text, after, focus) => {
  expect(typeIntoBox(boxesOf(before), index, text)).toEqual({ boxes: boxesOf(after), focus });
});
