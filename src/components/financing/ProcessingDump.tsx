import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';

/** Asks to keep the application open. */
export function ProcessingDump() {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <ActivityIndicator accessibilityLabel={t.common.loading} color={COLORS.PRIMARY[500]} />
      <TypographyLegacy.CaptionSmall color={FontColor.SURFACE700} style={styles.text}>
        {t.basketCheckout.results.doNotCloseTheApp}
      </TypographyLegacy.CaptionSmall>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gridUnits(1),
    padding: gridUnits(2),
  },
  text: { flexShrink: 1 },
});
