import { StyleSheet, View } from 'react-native';
import { cashMachinePNG } from '@/assets/illustrations/illustrations';
import { Tooltip } from '@/components/countdown/Tooltip';
import { useShowTooltip } from '@/components/countdown/useShowTooltip';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Pesos } from '@/domain/money';
import { useTranslation } from '@/texts/TranslationProvider';
import { LargeAmount } from '../shared/LargeAmount';

interface ProfitCardProps {
  profit: Pesos;
  title: string;
  tootltipText: string;
}

export function ProfitCard({ profit, title, tootltipText }: ProfitCardProps) {
  const { t } = useTranslation();
  const { isVisibleTooltip, handleTooltipButtonPress } = useShowTooltip();
  return (
    <View style={styles.card}>
      <View style={styles.semicircle} />
      <View style={styles.ring} />
      <Picture source={cashMachinePNG} style={styles.picture} />
      <View style={styles.titleRow}>
        <TypographyLegacy.Caption role="heading" color={FontColor.WHITE} style={styles.title}>
          {title}
        </TypographyLegacy.Caption>
        <TablerIcon
          name="info-circle"
          aria-label={t.serviceControls.aboutProfit}
          size={gridUnits(2.5)}
          color={COLORS.WHITE}
          onPress={() => void handleTooltipButtonPress()}
        />
      </View>
      <LargeAmount amount={profit} color={FontColor.WHITE} />
      <Tooltip isVisible={isVisibleTooltip} style={styles.tooltip} triangleStyle={styles.noPointer}>
        <TypographyLegacy.CaptionSmall color={FontColor.WHITE}>{tootltipText}</TypographyLegacy.CaptionSmall>
      </Tooltip>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: gridUnits(13),
    justifyContent: 'center',
    gap: gridUnits(1),
    padding: gridUnits(2),
    paddingRight: gridUnits(10),
    borderRadius: gridUnits(1.5),
    overflow: 'hidden',
    backgroundColor: COLORS.PRIMARY[800],
  },
  semicircle: {
    position: 'absolute',
    right: -56,
    width: 128,
    height: 128,
    borderRadius: 64,
    backgroundColor: COLORS.PRIMARY[600],
  },
  ring: {
    position: 'absolute',
    right: 72,
    bottom: -20,
    width: 40,
    height: 40,
    borderWidth: 2,
    borderRadius: 20,
    borderColor: COLORS.PRIMARY[500],
  },
  picture: { position: 'absolute', right: gridUnits(1), width: gridUnits(8), height: gridUnits(8) },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1) },
  title: { flexShrink: 1 },
  tooltip: {
    top: 'auto',
    bottom: gridUnits(1),
    left: gridUnits(1),
    right: gridUnits(1),
    backgroundColor: COLORS.PRIMARY[500],
  },
  noPointer: { display: 'none' },
});
