import { act, render, screen } from '@testing-library/react-native';
import { within } from '@/testing/within';
import { locales } from '@/texts/locales';
import { TranslationProvider } from '@/texts/TranslationProvider';
import { TextFieldCVV } from './TextFieldCVV';

it('takes what is typed and emptied before the next drawing', async () => {
  const onChangeText = jest.fn();
  render(
    <TranslationProvider locales={locales}>
      <TextFieldCVV error onChangeText={onChangeText} />
    </TranslationProvider>,
    within({}),
  );
  const type = (box: string, text: string) => screen.getByLabelText(box).props.onChangeText(text);
  await act(async () => {
    type('first-digit', '1');
    type('second-digit', '2');
    type('third-digit', '3');
    expect(onChangeText).toHaveBeenLastCalledWith('123');
  });

  const clear = screen.getByRole('button');
  await act(async () => {
    clear.props.onClick({ stopPropagation() {} });
    // The phone's input still shows the former digit.
    type('first-digit', '14');
  });
  expect(onChangeText).toHaveBeenLastCalledWith('4');
});
