import type { TextInput, TextInputChangeEvent } from 'react-native';

export const caretAfter = ({ target, nativeEvent }: TextInputChangeEvent) =>
  (target as unknown as HTMLInputElement).selectionStart ?? nativeEvent.text.length;

export const placeCaret = (input: TextInput, start: number, end = start) =>
  (input as unknown as HTMLInputElement).setSelectionRange(start, end);
