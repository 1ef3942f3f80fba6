import { addDays } from 'date-fns/addDays';
import type { ImageProps } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { freeShippingImage, otherDayShippingImage } from '@/assets/basket/pictures';
import { styles as priceBox } from '@/components/basket/PriceBox';
import { Loader } from '@/components/loading/Loader';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { dateToDayMonthYear, isSameDate } from '@/domain/dates';
import type { Address } from '@/domain/location';
import { addressToLines } from '@/domain/marketplace/addressLines';
import { formatPriceMarketplace, type Cents } from '@/domain/money';
import { UserInformation } from '@/domain/session/UserInformation';
import { dateToWeekDay } from '@/domain/weekDay';
import { useAnalytics } from '@/ports/accessors';
import type { ExternalBottomSheetHandle } from '@/ports/components';
import { useGetUserInformation } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { CheckBlockButton } from '../CheckBlockButton';
import { OptionCard } from '../OptionCard';
import { SectionLabel } from '../SectionLabel';
import { BottomSheetWithDatePicker } from './BottomSheetWithDatePicker';
import type { useDeliveryChoice } from './useDeliveryChoice';

const AddressCard = ({ address }: { address: Partial<Address> }) => (
  <View style={[priceBox.box, styles.address]}>
    {addressToLines(address).map((line) => (
      <TypographyLegacy.Caption key={line} color={FontColor.MEDIUM}>
        {line}
      </TypographyLegacy.Caption>
    ))}
  </View>
);

interface OptionProps {
  title: string;
  description: string;
  picture: ImageProps['source'];
  checked: boolean;
  onPress: () => void;
}

function Option({ title, description, picture, ...block }: OptionProps) {
  const { t } = useTranslation();
  return (
    <CheckBlockButton {...block} accessibilityLabel={t.common.select(title)}>
      <OptionCard
        title={title}
        description={description}
        imageSourceProp={picture}
        styleImageSourceProp={styles.picture}
      />
    </CheckBlockButton>
  );
}

interface DeliveryProps {
  choice: ReturnType<typeof useDeliveryChoice>;
  /** For another day, unless the basket is large enough. */
  deliveryCost: Cents;
}

/** The shop's address and the two deliveries. */
export function Delivery({ choice, deliveryCost }: DeliveryProps) {
  const texts = useTranslation().t.basketCheckout.delivery;
  const { analytics } = useAnalytics();
  const { userInformation } = useGetUserInformation();
  const sheet = useRef<ExternalBottomSheetHandle>(null);
  const { now, freeDate, pickedDay, chosen } = choice;
  if (!freeDate) return <Loader activityIndicatorProps={{ color: COLORS.PRIMARY[300] }} />;

  const isIn = (days: number) => isSameDate(freeDate, addDays(now, days));
  const freeOptionTitle =
    isIn(1) || isIn(2) ? texts.arrivesFreeTomorrow(isIn(1)) : texts.arrivesFreeOn(dateToWeekDay(freeDate));
  const otherDayTitle = chosen.hasFreeDelivery
    ? texts.chooseAnotherDayForFree
    : texts.chooseAnotherDayFor(formatPriceMarketplace(deliveryCost, { decimals: 0, spaced: false }));

  const selectOtherDay = () => {
    choice.selectOtherDay();
    void analytics.logGTagAddShippingInfo({});
    sheet.current?.present();
  };

  return (
    <>
      <SectionLabel>{texts.deliveryAddress}</SectionLabel>
      <AddressCard address={UserInformation.getAddress(userInformation) ?? {}} />
      <SectionLabel>{texts.deliveryDetails}</SectionLabel>
      <Option
        title={freeOptionTitle}
        description={texts.arrivesAt(dateToDayMonthYear(freeDate))}
        picture={otherDayShippingImage}
        checked={chosen.isFreeDeliveryOptionSelected}
        onPress={choice.selectFreeDelivery}
      />
      <Option
        title={otherDayTitle}
        description={
          pickedDay && choice.isOnPickedDay
            ? texts.arrivesAt(dateToDayMonthYear(pickedDay))
            : texts.arrivesTheDayYouWant
        }
        picture={freeShippingImage}
        checked={!chosen.isFreeDeliveryOptionSelected}
        onPress={selectOtherDay}
      />
      <BottomSheetWithDatePicker
        refBottomSheet={sheet}
        selectedDate={pickedDay}
        unpaidDay={chosen.hasFreeDelivery ? undefined : freeDate}
        holidayDays={choice.holidayDays}
        onSelectDate={choice.pickDay}
        onAccepted={() => sheet.current?.forceClose()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  address: { gap: 0 },
  picture: { width: gridUnits(6), height: gridUnits(6) },
});
