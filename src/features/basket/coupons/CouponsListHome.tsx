import { ScrollView, StyleSheet, View } from 'react-native';
import { styles as priceBox } from '@/components/basket/PriceBox';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { CouponsFlowScreen as Route } from '@/navigation/routes';
import { useFetchUserAvailableCoupons } from '@/state/coupons';
import { useTranslation } from '@/texts/TranslationProvider';
import { SectionLabel } from '../SectionLabel';
import { CouponsListLoader } from '../loaders';
import { CouponOption } from './CouponOption';

/** Every coupon of the shop, to copy. */
export function CouponsListHome() {
  const { selectCoupon, copyAndPasteAtCheckout } = useTranslation().t.coupons.couponList;
  const { coupons, error, refetch } = useFetchUserAvailableCoupons();
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      {!coupons &&
        (error ? (
          <ReadFailure error={error} screen={Route.COUPONS_LIST_HOME} onRetry={refetch} />
        ) : (
          <CouponsListLoader />
        ))}
      {coupons && (
        <ScrollView contentContainerStyle={styles.list}>
          <View>
            <SectionLabel>{selectCoupon}</SectionLabel>
            <TypographyLegacy.Caption color={FontColor.MEDIUM}>{copyAndPasteAtCheckout}</TypographyLegacy.Caption>
          </View>
          {coupons.coupons.map((coupon) => (
            <CouponOption key={coupon.couponId} coupon={coupon} variant="CLICKABLE_MASK" style={priceBox.box} />
          ))}
        </ScrollView>
      )}
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({ list: { gap: gridUnits(2), padding: gridUnits(2) } });
