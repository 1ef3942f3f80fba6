import { fireEvent, render, screen } from '@testing-library/react-native';
import { within } from '@/testing/within';
import { locales } from '@/texts/locales';
import { TranslationProvider } from '@/texts/TranslationProvider';
import { CustomVerticalDatePicker } from './CustomVerticalDatePicker';

it('accepts what its wheels show, also while they turn', () => {
  const onSelectDate = jest.fn();
  const ports = { dateService: { today: () => new Date(2026, 5, 8) } };
  render(
    <TranslationProvider locales={locales}>
      <CustomVerticalDatePicker
        selectedDate={new Date(2026, 2, 10)}
        onSelectDate={onSelectDate}
        onClose={() => undefined}
      />
    </TranslationProvider>,
    within(ports),
  );
  /** By 40 points an item. */
  const turn = (wheel: string, places: number) => {
    fireEvent(screen.getByRole('slider', { name: wheel }), 'scrollBeginDrag');
    fireEvent.scroll(screen.getByRole('slider', { name: wheel }), {
      nativeEvent: { contentOffset: { y: places * 40 } },
    });
  };
  turn('Mes', 1);
  turn('Día', 30);
  fireEvent.press(screen.getByRole('button', { name: 'Aceptar' }));
  // February has no 31.
  expect(onSelectDate).toHaveBeenCalledWith(new Date(2026, 1, 28));
});
