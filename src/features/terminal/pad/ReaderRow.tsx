import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTPVStatusContext } from '@/state/holders/cardTerminal';
import { useTranslation } from '@/texts/TranslationProvider';

/** The reader's battery, or the way to connect one. */
export function ReaderRow({ onConnect }: { onConnect: () => void }) {
  const { t } = useTranslation();
  const { tpvStatus } = useTPVStatusContext();

  if (!tpvStatus?.connected) {
    return (
      <Touchable onPress={onConnect} style={styles.row}>
        <TablerIcon name="bluetooth-off" color={COLORS.PRIMARY[500]} />
        <TypographyLegacy.CaptionSemiBold color={FontColor.PRIMARY}>
          {t.restock.connectMyTerminal}
        </TypographyLegacy.CaptionSemiBold>
      </Touchable>
    );
  }
  const level = tpvStatus.hardwareInfo?.levelBattery;
  return (
    <View style={styles.row}>
      <TablerIcon name="battery-4" color={COLORS.SUCCESS[500]} />
      <TypographyLegacy.Caption>
        {level ? `${level.replace('%', '')} % - ${t.chargeScreen.connected}` : ''}
      </TypographyLegacy.Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gridUnits(1),
    height: gridUnits(5.5),
  },
});
