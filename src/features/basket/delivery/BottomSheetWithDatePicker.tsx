import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { BottomSheetHeader } from '@/components/headers/BottomSheetHeader';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useExternalBottomSheet } from '@/ports/accessors';
import type { ExternalBottomSheetProps } from '@/ports/components';
import { useTranslation } from '@/texts/TranslationProvider';
import { DatePicker, type DatePickerProps } from './DatePicker';

interface SheetProps extends DatePickerProps, Pick<ExternalBottomSheetProps, 'refBottomSheet'> {
  onPressButton: () => void;
  disabledButton: boolean;
}

/** Each opening starts a fresh calendar. */
export function BottomSheetWithDatePicker({ refBottomSheet, onPressButton, disabledButton, ...picker }: SheetProps) {
  const { t } = useTranslation();
  const { title, rangeDaysAvailables } = t.basketCheckout.bottomSheetDatePicker;
  const { ExternalBottomSheet } = useExternalBottomSheet();
  return (
    <ExternalBottomSheet
      refBottomSheet={refBottomSheet}
      height={540}
      content={
        <ScrollView contentContainerStyle={styles.content}>
          <BottomSheetHeader styleMainContainer={styles.header}>
            <TypographyLegacy.Headline role="heading" alignment={FontAlignment.CENTER}>
              {title}
            </TypographyLegacy.Headline>
            <TypographyLegacy.CaptionSmall color={FontColor.SURFACE600} alignment={FontAlignment.CENTER}>
              {rangeDaysAvailables}
            </TypographyLegacy.CaptionSmall>
          </BottomSheetHeader>
          <DatePicker {...picker} />
          <Button.Primary
            title={t.common.accept}
            disabled={disabledButton}
            onPress={onPressButton}
            style={styles.button}
          />
        </ScrollView>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: gridUnits(1.5), paddingBottom: gridUnits(2) },
  header: { marginHorizontal: 0, marginBottom: 0 },
  button: { marginTop: 'auto' },
});
