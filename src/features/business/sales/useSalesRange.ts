import { useState } from 'react';
import type { ModalWithDatePickerProps } from '@/components/calendars/ModalWithDatePicker';
import { ISOStringToDate } from '@/domain/dates';
import type { TransactionsListParams } from '@/domain/sales/transactions';
import { useClock } from '@/ports/accessors';
import { useToday } from '@/state/hooks/useToday';
import { useGetTransactionsList } from '@/state/sales';
import { endingOn, latestEndDay, salesOfDay, startingOn } from './salesRange';

/** Milliseconds for which a chosen day is seen in its picker. */
const CHOICE_SEEN = 500;

/** The sales of today or of a chosen range of days, and the two pickers that choose it one after the other. */
export function useSalesRange() {
  const { clock } = useClock();
  const today = useToday();
  const [chosen, setChosen] = useState<TransactionsListParams>();
  const params = chosen ?? salesOfDay(today);
  const [picker, setPicker] = useState<{ of: 'start' | 'end'; hasChosen?: boolean }>();
  const sales = useGetTransactionsList(params);

  // The spinner has taken its place: it must not come back for what is left of its time.
  if (sales.isLoading && picker?.hasChosen) setPicker(undefined);

  const onSelectStartDate = (day: Date) => {
    const start = startingOn(day);
    // An end that lies before it moves along.
    setChosen({ ...params, ...start, ...(params.endDate < start.startDate && endingOn(day)) });
    setPicker({ of: 'start', hasChosen: true });
    void clock.sleep(CHOICE_SEEN).then(() => setPicker({ of: 'end' }));
  };
  const onSelectEndDate = (day: Date) => {
    setChosen({ ...params, ...endingOn(day) });
    setPicker({ of: 'end', hasChosen: true });
    void clock.sleep(CHOICE_SEEN).then(() => setPicker((open) => (open?.of === 'end' ? undefined : open)));
  };
  const onClose = () => setPicker(undefined);

  const start = ISOStringToDate(params.startDate);
  const end = ISOStringToDate(params.endDate);
  const startPicker: ModalWithDatePickerProps = {
    visible: picker?.of === 'start',
    pickStart: true,
    selectedDate: start,
    maxDate: today,
    onSelectDate: onSelectStartDate,
    onClose,
  };
  const endPicker: ModalWithDatePickerProps = {
    visible: picker?.of === 'end',
    pickEnd: true,
    selectedDate: end,
    minDate: start,
    maxDate: latestEndDay(start, today),
    onSelectDate: onSelectEndDate,
    onClose,
  };
  return { sales, params, today, start, end, startPicker, endPicker, chooseRange: () => setPicker({ of: 'start' }) };
}
