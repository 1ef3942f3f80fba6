/*
 * Shows a spinner with a text while a further page is being fetched, and takes up no room
 * otherwise.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

export function PaginationLoader({ isFetchingNextPage }: { isFetchingNextPage: boolean }) {
  const { t } = useTranslation();
  const { bottom } = useSafeArea();
  if (!isFetchingNextPage) return null;
  // The margin keeps the block above the bottom inset of the screen. The spinner is hidden from
  // screen readers because the caption already says the same in words.
  return (
    <View role="status" style={[styles.block, { marginBottom: bottom }]}>
      <ActivityIndicator aria-hidden size="large" color={COLORS.PRIMARY[300]} />
      <TypographyLegacy.Caption>{t.common.loadingItems}</TypographyLegacy.Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: gridUnits(0.5),
    padding: gridUnits(1),
    borderTopWidth: 1,
    borderColor: COLORS.SURFACE[400],
  },
});
