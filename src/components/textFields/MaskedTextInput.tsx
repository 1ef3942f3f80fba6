import { useCallback, useLayoutEffect, useMemo, useRef, useState, type Ref } from 'react';
import { TextInput, type TextInputChangeEvent, type TextInputProps } from 'react-native';
import { caretAfter, placeCaret } from '@/platform/caret';
import { createMask, MaskType, type Edit, type MaskOptions } from './masks';
import { redirectRef } from './redirectRef';

interface MaskedTextInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  maskType: MaskType;
  maskOptions?: MaskOptions;
}

/** A text input that brings what is typed into a form and reports it in that form. The caller keeps the text. */
export function MaskedTextInput({
  ref,
  maskType,
  maskOptions: { mask: pattern, unit } = {},
  value = '',
  onChange,
  onChangeText,
  onFocus,
  onBlur,
  ...others
}: MaskedTextInputProps) {
  const mask = useMemo(() => createMask(maskType, { mask: pattern, unit }), [maskType, pattern, unit]);
  /** What was typed last; it holds as long as it says the same as the caller's text. */
  const [edit, setEdit] = useState<Edit & { isReshaped: boolean; before: string[] }>();
  const finished = mask.finish(value);
  const shown = edit && mask.finish(edit.text) === finished ? edit.text : finished;

  const input = useRef<TextInput>(null);
  const receive = useCallback(
    (element: TextInput | null) => {
      input.current = element;
      redirectRef(ref)(element);
    },
    [ref],
  );
  useLayoutEffect(() => {
    if (edit?.isReshaped && input.current) placeCaret(input.current, edit.caret);
  }, [edit]);

  function change(event: TextInputChangeEvent) {
    const { text } = event.nativeEvent;
    // Quick keys run ahead of what the phone draws: they may come upon any text since the field was empty.
    const before = text ? [shown, ...(edit?.before ?? [])] : [];
    const next = mask.type({ text, caret: caretAfter(event) }, before);
    setEdit({ ...next, isReshaped: next.text !== text, before });
    onChange?.(event);
    onChangeText?.(mask.finish(next.text));
  }

  /** The first digit takes the place of an amount that stands there, wherever the finger fell. */
  const isReplaced = maskType === MaskType.MONEY;
  const selectAll = () => {
    if (isReplaced && input.current) placeCaret(input.current, 0, shown.length);
  };

  return (
    <TextInput
      // The browser selects a moment later, which in an empty field would be the first digit.
      selectTextOnFocus={isReplaced && shown !== ''}
      {...others}
      ref={receive}
      value={shown}
      onChange={change}
      onFocus={(event) => {
        // An iPhone may lose the selection again to the very touch that brought the focus.
        selectAll();
        onFocus?.(event);
      }}
      onSelectionChange={({ nativeEvent: { selection } }) => {
        // Further touches set the caret in an amount of the person's own. One that was offered goes as a whole.
        if (!edit && selection.end - selection.start < shown.length) selectAll();
      }}
      onBlur={(event) => {
        setEdit(edit && { text: finished, caret: finished.length, isReshaped: false, before: [] });
        onBlur?.(event);
      }}
    />
  );
}
