import { fireEvent, render, screen } from '@testing-library/react-native';
import { locales } from '@/texts/locales';
import { TranslationProvider } from '@/texts/TranslationProvider';
import { CarouselImageCard } from './CarouselImageCard';

it('tells of a picture that failed, and tries it again at every change of hasRefetched', () => {
  const setHasErrors = jest.fn();
  const card = (hasRefetched: boolean) => (
    <TranslationProvider locales={locales}>
      <CarouselImageCard image="https://pictures.test/offer.png" {...{ hasRefetched, setHasErrors }} />
    </TranslationProvider>
  );
  render(card(false));
  fireEvent(screen.getByTestId('image', { includeHiddenElements: true }), 'error', {
    nativeEvent: { error: 'No connection' },
  });
  expect(setHasErrors).toHaveBeenCalledWith(true);
  expect(screen.queryByTestId('image', { includeHiddenElements: true })).toBeNull();

  for (const hasRefetched of [true, false]) {
    screen.rerender(card(hasRefetched));
    expect(screen.getByTestId('image', { includeHiddenElements: true })).toBeOnTheScreen();
  }
});
