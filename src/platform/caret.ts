import type { TextInput, TextInputChangeEvent } from 'react-native';

type ChangeWithSelection = TextInputChangeEvent['nativeEvent'] & { selection?: { start: number } };

/** Where the caret stands after an edit, counted in characters. */
export const caretAfter = ({ nativeEvent }: TextInputChangeEvent) =>
  (nativeEvent as ChangeWithSelection).selection?.start ?? nativeEvent.text.length;

/** The input that component tests draw has no selection. */
export const placeCaret = ({ setSelection }: Partial<TextInput>, start: number, end = start) =>
  setSelection?.(start, end);
