import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { getCalendarDays } from '@/components/calendars/getCalendarDays';
import { BottomSheetHeader } from '@/components/headers/BottomSheetHeader';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { isDateInArrayOfDates } from '@/domain/dates';
import { useDateService, useExternalBottomSheet } from '@/ports/accessors';
import type { ExternalBottomSheetProps } from '@/ports/components';
import { useTranslation } from '@/texts/TranslationProvider';
import { DatePicker } from './DatePicker';
import { getCalendarLimits } from './deliveryDates';

interface DateChoiceProps {
  /** Without one that is still offered, the first free day is shown. */
  selectedDate?: Date;
  holidayDays: Date[];
  onSelectDate: (date: Date) => void;
  onAccepted: () => void;
}

function DateChoice({ selectedDate, holidayDays, onSelectDate, onAccepted }: DateChoiceProps) {
  const { t } = useTranslation();
  const { title, rangeDaysAvailables } = t.basketCheckout.bottomSheetDatePicker;
  const { dateService } = useDateService();
  const [now] = useState(() => dateService.today());
  const limits = getCalendarLimits(holidayDays, now);
  const offeredAround = (currentDate: Date) => getCalendarDays({ currentDate, ...limits }, now).availableDates;
  // A day that was picked before the evening's cut-off may be offered no more.
  const isOffered = selectedDate && isDateInArrayOfDates(selectedDate, offeredAround(selectedDate));
  const shownDay = isOffered ? selectedDate : [now, limits.maxDate].flatMap(offeredAround)[0];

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
        <DatePicker now={now} limits={limits} selectedDate={shownDay} onSelectDate={onSelectDate} />
      </View>
      <Button.Primary
        title={t.common.accept}
        disabled={!shownDay}
        onPress={() => {
          if (shownDay) onSelectDate(shownDay);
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
