/*
 * Shows the date pickers, first placed directly on the page and then inside a modal. Each story
 * holds the chosen date in state and prints it above the controls, so a selection can be seen to
 * arrive. Sample dates are computed relative to today, which keeps limits and holidays near the
 * visible month whenever the story is opened.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { DatePickerBase } from '@/components/calendars/DatePickerBase';
import { DatePickerModes, ModalWithDatePicker } from '@/components/calendars/ModalWithDatePicker';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { dateToReadFormat } from '@/domain/dates';

/** A day of the week around today, at noon. */
function day(distance: number) {
  const date = new Date();
  // Noon leaves hours to spare on both sides, so a clock change of an hour cannot push the value
  // into the neighbouring day.
  date.setHours(12, 0, 0, 0);
  // setDate carries over into the next month: on the 28th of a 30-day month, a distance of 9 gives
  // 37, which becomes the 7th.
  date.setDate(date.getDate() + distance);
  return date;
}

export function Calendars() {
  // Undefined until a day is picked, so the text above the pickers is formatted without a date at
  // first. Both pickers write to this state, and the last choice wins. The second picker's
  // selectedDate stays at nine days from today, whatever is chosen.
  const [date, setDate] = useState<Date>();
  return (
    <ScrollView
      style={{ backgroundColor: COLORS.SURFACE[400] }}
      contentContainerStyle={{ padding: gridUnits(2), gap: gridUnits(2) }}
    >
      <TypographyLegacy.Paragraph>{dateToReadFormat(date)}</TypographyLegacy.Paragraph>
      <DatePickerBase pickStart showYear maxDate={day(0)} onSelectDate={setDate} />
      <DatePickerBase showPeriod selectedDate={day(9)} holidayDays={[day(4)]} onSelectDate={setDate} />
    </ScrollView>
  );
}

export function CalendarModals() {
  // Mode and visibility are kept apart, so closing leaves the mode alone and the modal does not
  // switch its look on the way out.
  const [mode, setMode] = useState(DatePickerModes.DEFAULT);
  const [visible, setVisible] = useState(false);
  const [date, setDate] = useState<Date>();
  const close = () => setVisible(false);
  // Sets the mode together with the visibility; React batches both updates, so the modal opens
  // already in the right mode.
  const open = (next: DatePickerModes) => {
    setMode(next);
    setVisible(true);
  };
  return (
    <View style={{ flex: 1, padding: gridUnits(2), gap: gridUnits(2) }}>
      <TypographyLegacy.Paragraph>{dateToReadFormat(date)}</TypographyLegacy.Paragraph>
      <Button.Secondary title="Mes" onPress={() => open(DatePickerModes.DEFAULT)} />
      <Button.Secondary title="Ruedas" onPress={() => open(DatePickerModes.VERTICAL)} />
      <ModalWithDatePicker
        visible={visible}
        mode={mode}
        pickEnd
        minDate={day(0)}
        selectedDate={date}
        onSelectDate={(chosen) => {
          // Choosing a date stores it and closes the modal, while onClose only closes it and keeps
          // the earlier date. The stored date goes back in as selectedDate, so reopening starts
          // from the last choice.
          setDate(chosen);
          close();
        }}
        onClose={close}
      />
    </View>
  );
}
