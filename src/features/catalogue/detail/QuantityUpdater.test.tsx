/*
 * Drives the updater through the port of the keyboard, with a fake whose events are fired by hand.
 * The owner is a set of mocks, so the value stays empty whatever is typed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { within } from '@/testing/within';
import { locales } from '@/texts/locales';
import { TranslationProvider } from '@/texts/TranslationProvider';
import { QuantityUpdater } from './QuantityUpdater';

it('takes an empty field for one pack, and closes when the keyboard goes', () => {
  // The listeners by event name, the last one registered for a name winning.
  const listeners: Record<string, () => void> = {};
  const keyboard = {
    dismiss: jest.fn(),
    addListener: (event: string, listener: () => void) => {
      listeners[event] = listener;
      return { remove: jest.fn() };
    },
  };
  const owner = { onClose: jest.fn(), onUpdateValue: jest.fn(), onUpdateQuantity: jest.fn() };
  render(
    <TranslationProvider locales={locales}>
      <QuantityUpdater open value="" {...owner} />
    </TranslationProvider>,
    within({ keyboard, Animation: () => null }),
  );
  // Closing is armed only once the keyboard has been seen, so this has to come before the hiding
  // below.
  act(() => listeners.keyboardDidShow!());

  fireEvent.changeText(screen.getByLabelText('Product quantity'), '1.5');
  expect(owner.onUpdateValue).toHaveBeenCalledWith('15');
  fireEvent.press(screen.getByText('Aceptar'));
  expect(owner.onUpdateQuantity).toHaveBeenCalledWith('1');

  // Accepting does not close by itself. That waits for the keyboard to be gone.
  expect(owner.onClose).not.toHaveBeenCalled();
  act(() => listeners.keyboardDidHide!());
  expect(owner.onClose).toHaveBeenCalledTimes(1);
});
