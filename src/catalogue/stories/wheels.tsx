/*
 * Shows the date and time wheels with the picked value printed below them. Each story holds that
 * value as state, undefined until the picker reports one and again after it is closed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { CustomVerticalDatePicker } from '@/components/wheels/CustomVerticalDatePicker';
import { CustomVerticalTimePicker } from '@/components/wheels/CustomVerticalTimePicker';
import { dateToReadFormat } from '@/domain/dates';

/**
 * `dateToReadFormat` is also called with undefined, before any choice and after closing.
 */
export function DateWheels() {
  const [date, setDate] = useState<Date>();
  return (
    <View style={{ flex: 1, padding: gridUnits(1) }}>
      <CustomVerticalDatePicker onSelectDate={setDate} onClose={() => setDate(undefined)} untilToday />
      <TypographyLegacy.Paragraph>{dateToReadFormat(date)}</TypographyLegacy.Paragraph>
    </View>
  );
}

export function TimeWheels() {
  // The wheel's preset "00:05:59" is not copied here, so the placeholder text stays until
  // `onSelectDate` delivers a time.
  const [time, setTime] = useState<string>();
  return (
    <View style={{ flex: 1, padding: gridUnits(1) }}>
      <CustomVerticalTimePicker selected="00:05:59" onSelectDate={setTime} onClose={() => setTime(undefined)} />
      <TypographyLegacy.Paragraph>{time ?? 'HH:MM:SS'}</TypographyLegacy.Paragraph>
    </View>
  );
}
