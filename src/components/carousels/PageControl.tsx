import { View, type ViewProps } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';

interface PageControlProps extends ViewProps {
  count: number;
  currentIndex: number;
  onSelect?: (index: number) => void;
}

/** The row of marks as one control: arrow keys and a screen reader's swipes up and down turn the pages. */
export function PageControl({ count, currentIndex, onSelect, ...others }: PageControlProps) {
  const { t } = useTranslation();
  const name = t.common.page(currentIndex + 1, count);
  if (!onSelect) return <View role="img" aria-label={name} {...others} />;

  const turn = (by: number) => {
    const next = currentIndex + by;
    if (next >= 0 && next < count) onSelect(next);
  };
  const keyboard = {
    onKeyDown({ nativeEvent: { key } }: { nativeEvent: { key: string } }) {
      if (key === 'ArrowRight') turn(1);
      if (key === 'ArrowLeft') turn(-1);
    },
  };
  return (
    <View
      accessible
      role="slider"
      tabIndex={0}
      aria-label={name}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={currentIndex + 1}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => turn(nativeEvent.actionName === 'increment' ? 1 : -1)}
      {...keyboard}
      {...others}
    />
  );
}
