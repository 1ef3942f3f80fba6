import { StyleSheet, View } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { SignArea } from '@/platform/cardReader/SignArea';
import type { SignAreaProps } from '@/platform/cardReader/signAreaProps';
import { usesStandIn } from '@/platform/cardReader/usesStandIn';
import { useTranslation } from '@/texts/TranslationProvider';
import { StandInSignArea } from './StandInSignArea';

/**
 * The flag is taken out of the props here, so the kit's pad is not handed it.
 */
export function SignComponent({ visible, ...area }: SignAreaProps & { visible: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={visible ? styles.shown : styles.hidden}>
      <SafeAreaScreen withoutBottomOffset={false}>
        <TypographyLegacy.H3 role="heading" alignment={FontAlignment.CENTER} style={styles.request}>
          {t.chargeScreen.requestSign}
        </TypographyLegacy.H3>
        {usesStandIn() ? <StandInSignArea onSigned={area.onSignedTransaction} /> : <SignArea {...area} />}
      </SafeAreaScreen>
    </View>
  );
}

/**
 * The hidden style takes no room on the screen but unmounts nothing, so a drawn sign is kept.
 */
const styles = StyleSheet.create({
  shown: { flex: 1 },
  hidden: { display: 'none' },
  request: { margin: gridUnits(2), marginTop: gridUnits(3) },
});
