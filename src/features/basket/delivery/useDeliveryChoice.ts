import { useState } from 'react';
import { isDateInArrayOfHolidays, isSameDate } from '@/domain/dates';
import type { Basket } from '@/domain/marketplace/Basket';
import { getBasketPriceAlert } from '@/domain/marketplace/basketPrices';
import { UserInformation } from '@/domain/session/UserInformation';
import { useDateService } from '@/ports/accessors';
import { useFetchDeliveryDay, useFetchPublicHolidays } from '@/state/delivery';
import { useHandleGlobalError } from '@/state/errorBus';
import { useFetchConfigurationVariables } from '@/state/remoteConfiguration';
import { useGetUserInformation } from '@/state/session';
import { useOnce } from '@/state/useOnce';
import { calculateFreeDeliveryDate, publicHolidaysArrayToArrayOfHolidayDates } from './deliveryDates';

/** Which of the two deliveries is chosen in this visit, and on which day it comes. */
export function useDeliveryChoice(basket: Basket | undefined) {
  const { dateService } = useDateService();
  const { handleGlobalError } = useHandleGlobalError();
  const { userInformation } = useGetUserInformation();
  const { configurationVariables } = useFetchConfigurationVariables();
  const { fetchPublicHolidays, isLoading: isLoadingHolidays } = useFetchPublicHolidays();
  const [now, setNow] = useState(() => dateService.today());
  const [holidays, setHolidays] = useState<Date[]>();
  const [isFreeDeliveryOptionSelected, setIsFreeDeliveryOptionSelected] = useState(true);
  /** The day last tapped in the calendar; a tap on the free option sets it aside. */
  const [picked, setPicked] = useState<{ day: Date; isSetAside?: boolean }>();

  useOnce(() => {
    fetchPublicHolidays()
      .then((list = []) => {
        setHolidays(publicHolidaysArrayToArrayOfHolidayDates(list));
        setNow(dateService.today());
      })
      .catch((error: unknown) => handleGlobalError({ error }));
  });

  const hasFreeDelivery =
    !configurationVariables || !getBasketPriceAlert(basket?.prices.priceAfterTaxes ?? 0, configurationVariables);
  const { day } = useFetchDeliveryDay({ enabled: !hasFreeDelivery });
  const deliveryDay = UserInformation.getDeliveryDay(userInformation) || day;
  const holidayDays = holidays ?? [];
  const isKnown = basket && userInformation && configurationVariables && (hasFreeDelivery || deliveryDay);
  const freeDate = isKnown
    ? calculateFreeDeliveryDate({ hasFreeDelivery, deliveryDay, holidays: holidayDays }, now)
    : undefined;

  // It may have been tapped before the holidays were known.
  const pickedDay = picked && !isDateInArrayOfHolidays(picked.day, holidayDays) ? picked.day : undefined;
  const selectedDate = pickedDay && !picked?.isSetAside ? pickedDay : freeDate;
  const isOnPickedDay = Boolean(pickedDay && selectedDate && isSameDate(pickedDay, selectedDate));

  return {
    now,
    holidayDays,
    isLoadingHolidays,
    freeDate,
    pickedDay,
    isOnPickedDay,
    chosen: { isFreeDeliveryOptionSelected, selectedDate: selectedDate?.getTime(), hasFreeDelivery },
    isComplete: Boolean(holidays && freeDate) && (isFreeDeliveryOptionSelected || isOnPickedDay),
    selectFreeDelivery: () => {
      setIsFreeDeliveryOptionSelected(true);
      setPicked(picked && { ...picked, isSetAside: true });
    },
    selectOtherDay: () => setIsFreeDeliveryOptionSelected(false),
    pickDay: (date: Date) => setPicked({ day: date }),
  };
}
