import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { MaskedTextInput } from './MaskedTextInput';

function Phone({ ref }: { ref: React.Ref<TextInput> }) {
  const [value, setValue] = useState('55 1234 5678');
  return (
    <MaskedTextInput
      ref={ref}
      testID="phone"
      maskType="custom"
      maskOptions={{ mask: '99 9999 9999' }}
      value={value}
      onChangeText={setValue}
    />
  );
}

it('puts the caret of a phone back where the edit was', async () => {
  const input = createRef<TextInput>();
  render(<Phone ref={input} />);
  const setSelection = jest.fn();
  Object.assign(input.current!, { setSelection });
  const field = screen.getByTestId('phone');

  fireEvent(field, 'change', { nativeEvent: { text: '55 134 5678', selection: { start: 4, end: 4 } } });
  expect(field.props.value).toBe('55 1345 678');
  expect(setSelection).toHaveBeenLastCalledWith(4, 4);

  setSelection.mockClear();
  fireEvent(field, 'change', { nativeEvent: { text: '55 1345 6789', selection: { start: 12, end: 12 } } });
  expect(field.props.value).toBe('55 1345 6789');
  expect(setSelection).not.toHaveBeenCalled();
});

it('selects an offered amount at each touch on a phone, so that the first digit takes its place', () => {
  const input = createRef<TextInput>();
  render(<MaskedTextInput ref={input} testID="amount" maskType="money" value="100" />);
  const setSelection = jest.fn();
  Object.assign(input.current!, { setSelection });
  const field = screen.getByTestId('amount');
  const moveCaret = (start: number) =>
    fireEvent(field, 'selectionChange', { nativeEvent: { selection: { start, end: start } } });

  fireEvent(field, 'focus');
  moveCaret(3);
  const whole = [0, '100.00'.length];
  expect(setSelection.mock.calls).toEqual([whole, whole]);

  // An amount of the person's own can be corrected.
  fireEvent(field, 'change', { nativeEvent: { text: '35', selection: { start: 2, end: 2 } } });
  moveCaret(1);
  expect(setSelection).toHaveBeenCalledTimes(2);
});

it('takes no thousands for cents where deletions run ahead of what is drawn', () => {
  const heard = jest.fn();
  function Amount() {
    const [value, setValue] = useState('');
    heard(value);
    return <MaskedTextInput testID="amount" maskType="money" value={value} onChangeText={setValue} />;
  }
  render(<Amount />);
  const reported = ['123500', '123,50', '12,35', '12,3', '35,5'].map((text) => {
    fireEvent(screen.getByTestId('amount'), 'change', { nativeEvent: { text } });
    return heard.mock.lastCall?.[0];
  });
  expect(reported).toEqual(['123,500.00', '12,350.00', '1,235.00', '123.00', '35.50']);
});
