import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useDateService } from '@/ports/accessors';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useTranslation } from '@/texts/TranslationProvider';
import { formatTime, getTimeHours, getTimeMinutesAndSeconds, timeOfDay, type TimeParts } from './wheelLists';
import { WheelPickerLayout } from './WheelPickerLayout';

interface CustomVerticalTimePickerProps {
  style?: StyleProp<ViewStyle>;
  /** "HH:MM:SS". Default: now. */
  selected?: string;
  onSelectDate: (time: string) => void;
  onClose: () => void;
}

export function CustomVerticalTimePicker({ style, selected, onSelectDate, onClose }: CustomVerticalTimePickerProps) {
  const { t } = useTranslation();
  const { dateService } = useDateService();
  const [time, setTime, freshTime] = useFreshState(() => formatTime(selected || timeOfDay(dateService.today())));
  const [hours] = useState(getTimeHours);
  const [sixty] = useState(getTimeMinutesAndSeconds);

  const wheel = (part: keyof TimeParts, label: string, items: string[]) => ({
    label,
    items,
    value: time[part],
    setValue: (item: string) => setTime((current) => ({ ...current, [part]: item })),
  });
  return (
    <WheelPickerLayout
      style={style}
      pickers={[
        wheel('hours', t.common.hour, hours),
        wheel('minutes', t.common.minute, sixty),
        wheel('seconds', t.common.second, sixty),
      ]}
      onContinue={() => {
        const chosen = freshTime();
        onSelectDate([chosen.hours, chosen.minutes, chosen.seconds].join(':'));
      }}
      onClose={onClose}
    />
  );
}
