/*
 * Draws a box with an icon and a message in the middle of a scrim, to say that the order has been
 * applied. It has no timer and no close button: the parent decides through `isVisible` how long it
 * stays.
 */
import { StyleSheet, View } from 'react-native';
import { Scrim } from '@/components/modals/Scrim';
import { LEAVING, useIsDrawn } from '@/components/modals/useIsDrawn';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

export function SortingAppliedModal({ isVisible }: { isVisible: boolean }) {
  const { message } = useTranslation().t.sortController.modal;
  // The hook decides on unmounting, not `isVisible` directly, so the scrim can still be drawn with
  // `isVisible` false while it leaves.
  if (!useIsDrawn(isVisible)) return null;
  return (
    <Scrim isVisible={isVisible} duration={LEAVING} label={message} style={[styles.centred, styles.scrim]}>
      <View style={[styles.centred, styles.box]}>
        <TablerIcon name="arrows-down-up" size={gridUnits(5)} color={COLORS.WHITE} />
        <TypographyLegacy.H3 color={FontColor.WHITE}>{message}</TypographyLegacy.H3>
      </View>
    </Scrim>
  );
}

/**
 * `centred` serves twice: on the scrim it places the box, and on the box it places the icon and
 * the message.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  scrim: { backgroundColor: COLORS.WHITE_TRANSPARENT },
  box: {
    width: '70%',
    height: '20%',
    gap: 20,
    borderRadius: gridUnits(1),
    backgroundColor: COLORS.TRANSPARENT_BACKGROUND[2],
  },
});
