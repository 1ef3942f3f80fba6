import { useState } from 'react';
import { isDateInArrayOfDates, isSameDate } from '@/domain/dates';
import type { Basket } from '@/domain/marketplace/Basket';
import { getBasketPriceAlert } from '@/domain/marketplace/basketPrices';
import { UserInformation } from '@/domain/session/UserInformation';
import { useDateService } from '@/ports/accessors';
import { useFetchDeliveryDay, useFetchPublicHolidays } from '@/state/delivery';
import { useHandleGlobalError } from '@/state/errorBus';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useOnce } from '@/state/hooks/useOnce';
import { useToday } from '@/state/hooks/useToday';
import { useFetchConfigurationVariables } from '@/state/remoteConfiguration';
import { useGetUserInformation } from '@/state/session';
import { calculateFreeDeliveryDate, getOfferedDays, publicHolidaysArrayToArrayOfHolidayDates } from './deliveryDates';

interface Pressed {
  isFreeDeliveryOptionSelected: boolean;
  /** The day last tapped in the calendar; a tap on the free option sets it aside. */
  picked?: Date;
  isSetAside?: boolean;
}

/** Which of the two deliveries is chosen in this visit, and on which day it comes. */
export function useDeliveryChoice(basket: Basket | undefined) {
  const { dateService } = useDateService();
  const { handleGlobalError } = useHandleGlobalError();
  const { userInformation } = useGetUserInformation();
  const { configurationVariables } = useFetchConfigurationVariables();
  const { fetchPublicHolidays, isLoading: isLoadingHolidays } = useFetchPublicHolidays();
  const [holidays, setHolidays] = useState<Date[]>();
  const [pressed, setPressed, newest] = useFreshState<Pressed>({ isFreeDeliveryOptionSelected: true });
  const { isFreeDeliveryOptionSelected, picked, isSetAside } = pressed;
  const press = (change: Partial<Pressed>) => setPressed((before) => ({ ...before, ...change }));
  // A press may be the first after the evening's cut-off.
  const now = useToday(pressed);

  useOnce(() => {
    fetchPublicHolidays()
      .then((list) => setHolidays(publicHolidaysArrayToArrayOfHolidayDates(list)))
      .catch((error: unknown) => handleGlobalError({ error }));
  });

  const hasFreeDelivery =
    !configurationVariables || !getBasketPriceAlert(basket?.prices.priceAfterTaxes ?? 0, configurationVariables);
  const { day } = useFetchDeliveryDay({ enabled: !hasFreeDelivery });
  const deliveryDay = UserInformation.getDeliveryDay(userInformation) || day;
  const holidayDays = holidays ?? [];
  const isKnown = basket && userInformation && configurationVariables && (hasFreeDelivery || deliveryDay);
  const freeDateAt = (moment: Date) =>
    calculateFreeDeliveryDate({ hasFreeDelivery, deliveryDay, holidays: holidayDays }, moment);
  const freeDate = isKnown ? freeDateAt(now) : undefined;

  const isOfferedAt = (day: Date, moment: Date) => isDateInArrayOfDates(day, getOfferedDays(holidayDays, moment));
  // Who went back to the free delivery no longer wants its very day at a price.
  const isGivenUp = isSetAside && picked && freeDate && isSameDate(picked, freeDate);
  // It may have been tapped before the holidays were known, or before the cut-off.
  const pickedDay = picked && !isGivenUp && isOfferedAt(picked, now) ? picked : undefined;
  const isOnPickedDay = Boolean(pickedDay && !isSetAside);
  const selectedDate = isOnPickedDay ? pickedDay : freeDate;

  return {
    now,
    holidayDays,
    isLoadingHolidays,
    freeDate,
    pickedDay,
    isOnPickedDay,
    chosen: { isFreeDeliveryOptionSelected, selectedDate: selectedDate?.getTime(), hasFreeDelivery },
    isComplete: Boolean(holidays && freeDate) && (isFreeDeliveryOptionSelected || isOnPickedDay),
    judgeAnew: () => press({}),
    /** By the rule that offered the day. A free one may come sooner by then, and is no worse for it. */
    isStillOffered: () => {
      if (!selectedDate) return false;
      const moment = dateService.today();
      return isFreeDeliveryOptionSelected ? freeDateAt(moment) <= selectedDate : isOfferedAt(selectedDate, moment);
    },
    isDrawn: () => newest() === pressed,
    selectFreeDelivery: () => press({ isFreeDeliveryOptionSelected: true, isSetAside: true }),
    selectOtherDay: () => press({ isFreeDeliveryOptionSelected: false }),
    // The free option may have been tapped in the moment that opened the calendar.
    pickDay: (date: Date) => press({ isFreeDeliveryOptionSelected: false, picked: date, isSetAside: false }),
  };
}
