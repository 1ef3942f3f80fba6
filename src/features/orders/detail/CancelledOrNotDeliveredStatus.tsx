import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '@/components/tokens/TablerIcon';
import { FontAlignment, FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

interface StatusProps {
  icon: TablerIconName;
  label: string;
  /** Why it ended so. */
  description?: string;
  style?: StyleProp<ViewStyle>;
}

export function CancelledOrNotDeliveredStatus({ icon, label, description, style }: StatusProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.banner, style]}>
      <View style={styles.line}>
        <TablerIcon name={icon} size={16} color={COLORS.DANGER[500]} />
        <TypographyLegacy.CaptionSemiBold color={FontColor.DANGER}>{label}</TypographyLegacy.CaptionSemiBold>
      </View>
      <View style={styles.bar} />
      {!!description && (
        <TypographyLegacy.CaptionSmall
          color={FontColor.SURFACE700}
          weight={FontWeight.SEMI_BOLD}
          alignment={FontAlignment.CENTER}
        >
          {t.orderDetail.reason(description)}
        </TypographyLegacy.CaptionSmall>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: gridUnits(1) },
  line: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(0.5) },
  bar: { width: '100%', height: 6, borderRadius: 3, backgroundColor: COLORS.DANGER[400] },
});
