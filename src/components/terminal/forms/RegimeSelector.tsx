import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { FiscalType } from '@/domain/sales/cardMerchant';
import { useExternalBottomSheet, useKeyboard } from '@/ports/accessors';
import type { ExternalBottomSheetHandle } from '@/ports/components';
import { useTranslation } from '@/texts/TranslationProvider';
import { BottomSheetHeader } from '../../headers/BottomSheetHeader';
import { BottomBar } from '../../textFields/BottomBar';
import { FieldMessage } from '../../textFields/FieldMessage';
import { COLORS } from '../../tokens/colors';
import { gridUnits } from '../../tokens/gridUnits';
import { TablerIcon } from '../../tokens/TablerIcon';
import { FontAlignment, FontColor, TypographyLegacy } from '../../typography/TypographyLegacy';

interface RegimeSelectorProps {
  regimes: FiscalType[];
  isLoading: boolean;
  chosen?: FiscalType;
  onChoose: (regime: FiscalType) => void;
}

export function RegimeSelector({ regimes, isLoading, chosen, onChoose }: RegimeSelectorProps) {
  const texts = useTranslation().t.myTolvekTerminal;
  const { keyboard } = useKeyboard();
  const { ExternalBottomSheet } = useExternalBottomSheet();
  const sheet = useRef<ExternalBottomSheetHandle>(null);
  const shown = chosen ? `${chosen.id} ${chosen.description}` : texts.dropdownPlaceholder;

  const list = (
    <>
      <BottomSheetHeader>
        <TypographyLegacy.Headline role="heading" alignment={FontAlignment.CENTER}>
          {texts.taxRegimes}
        </TypographyLegacy.Headline>
      </BottomSheetHeader>
      <ScrollView>
        {regimes.map((regime) => (
          <Pressable
            key={regime.id}
            role="button"
            onPress={() => {
              onChoose(regime);
              sheet.current?.forceClose();
            }}
            style={styles.row}
          >
            <TypographyLegacy.Caption>{`${regime.id} - ${regime.description}`}</TypographyLegacy.Caption>
          </Pressable>
        ))}
      </ScrollView>
    </>
  );

  return (
    <View>
      <TypographyLegacy.Caption aria-hidden style={styles.label}>
        {texts.taxRegime}
      </TypographyLegacy.Caption>
      <Pressable
        role="button"
        aria-label={`${texts.taxRegime}, ${shown}`}
        onPress={() => {
          keyboard.dismiss();
          sheet.current?.present();
        }}
        style={styles.bar}
      >
        <TypographyLegacy.Paragraph color={chosen ? FontColor.DARK : FontColor.MEDIUM} style={styles.shown}>
          {shown}
        </TypographyLegacy.Paragraph>
        <TablerIcon name="chevron-down" color={COLORS.SURFACE[700]} />
      </Pressable>
      <BottomBar />
      <FieldMessage text={texts.selectYourRegime} color={FontColor.MEDIUM} />
      <ExternalBottomSheet refBottomSheet={sheet} isLoadingBodyData={isLoading} content={list} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 10 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridUnits(1),
    paddingHorizontal: gridUnits(2),
    paddingVertical: gridUnits(1.5),
    backgroundColor: COLORS.SURFACE[200],
  },
  shown: { flex: 1 },
  row: { paddingVertical: gridUnits(2), borderBottomWidth: 1, borderBottomColor: COLORS.SURFACE[300] },
});
