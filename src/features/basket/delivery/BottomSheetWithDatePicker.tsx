import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { BottomSheetHeader } from '@/components/headers/BottomSheetHeader';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { isDateInArrayOfDates, isSameDate } from '@/domain/dates';
import { useDateService, useExternalBottomSheet } from '@/ports/accessors';
import type { ExternalBottomSheetProps } from '@/ports/components';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useTranslation } from '@/texts/TranslationProvider';
import { DatePicker } from './DatePicker';
import { getCalendarLimits, getOfferedDays } from './deliveryDates';

interface DateChoiceProps {
  /** Without one that is still offered, the first day is ticked. */
  selectedDate?: Date;
  /** Comes for nothing, while any other day is paid for: it is ticked only for who has chosen it. */
  unpaidDay?: Date;
  holidayDays: Date[];
  onSelectDate: (date: Date) => void;
  onAccepted: () => void;
}

function DateChoice({ selectedDate, unpaidDay, holidayDays, onSelectDate, onAccepted }: DateChoiceProps) {
  const { t } = useTranslation();
  const { title, rangeDaysAvailables } = t.basketCheckout.bottomSheetDatePicker;
  const { dateService } = useDateService();
  const [now] = useState(() => dateService.today());
  const [tapped, setTapped, newestTap] = useFreshState<Date | undefined>(undefined);
  // The holidays may arrive while the calendar is open.
  const offered = getOfferedDays(holidayDays, now).filter(
    (day) => !unpaidDay || !isSameDate(day, unpaidDay) || (selectedDate && isSameDate(day, selectedDate)),
  );
  const shownDay = selectedDate && isDateInArrayOfDates(selectedDate, offered) ? selectedDate : offered[0];

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <BottomSheetHeader styleMainContainer={styles.header}>
        <TypographyLegacy.Headline role="heading" alignment={FontAlignment.CENTER}>
          {title}
        </TypographyLegacy.Headline>
        <TypographyLegacy.CaptionSmall color={FontColor.SURFACE600} alignment={FontAlignment.CENTER}>
          {rangeDaysAvailables}
        </TypographyLegacy.CaptionSmall>
      </BottomSheetHeader>
      <View style={styles.calendar}>
        <DatePicker
          now={now}
          limits={getCalendarLimits(holidayDays, now)}
          selectedDate={shownDay}
          onSelectDate={(date) => {
            setTapped(date);
            onSelectDate(date);
          }}
        />
      </View>
      <Button.Primary
        title={t.common.accept}
        disabled={!shownDay}
        onPress={() => {
          // A tap that is not drawn yet has told its own day.
          if (shownDay && newestTap() === tapped) onSelectDate(shownDay);
          onAccepted();
        }}
      />
    </ScrollView>
  );
}

/** Each opening starts a fresh calendar, and "Aceptar" takes the day that it shows. */
export function BottomSheetWithDatePicker({
  refBottomSheet,
  ...choice
}: DateChoiceProps & Pick<ExternalBottomSheetProps, 'refBottomSheet'>) {
  const { ExternalBottomSheet } = useExternalBottomSheet();
  return <ExternalBottomSheet refBottomSheet={refBottomSheet} height={540} content={<DateChoice {...choice} />} />;
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: gridUnits(1.5), paddingBottom: gridUnits(2) },
  header: { marginHorizontal: 0, marginBottom: 0 },
  calendar: { flexGrow: 1 },
});
