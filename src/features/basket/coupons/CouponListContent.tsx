import { StyleSheet, View } from 'react-native';
import { noCouponsImage } from '@/assets/basket/pictures';
import { Picture } from '@/components/pictures/Picture';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Coupon } from '@/domain/marketplace/Coupon';
import { useTranslation } from '@/texts/TranslationProvider';
import { CheckBlockButton } from '../CheckBlockButton';
import { CouponOption } from './CouponOption';

function Empty() {
  const { youHaveNoCoupons, youWillSoonSeeThem } = useTranslation().t.coupons;
  return (
    <View style={styles.empty}>
      <Picture source={noCouponsImage} style={styles.picture} />
      <TypographyLegacy.H4 role="heading" alignment={FontAlignment.CENTER}>
        {youHaveNoCoupons}
      </TypographyLegacy.H4>
      <TypographyLegacy.Caption color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
        {youWillSoonSeeThem}
      </TypographyLegacy.Caption>
    </View>
  );
}

interface CouponListContentProps {
  couponList: Coupon[];
  selectedCouponFromList?: Coupon;
  onCouponSelect: (coupon: Coupon) => void;
}

/** The coupons that an order can take, to choose one. */
export function CouponListContent({ couponList, selectedCouponFromList, onCouponSelect }: CouponListContentProps) {
  const { t } = useTranslation();
  if (!couponList.length) return <Empty />;
  return couponList.map((coupon) => (
    <CheckBlockButton
      key={coupon.couponId}
      checked={coupon.couponMask === selectedCouponFromList?.couponMask}
      accessibilityLabel={t.coupons.couponMask(coupon.couponMask)}
      onPress={() => onCouponSelect(coupon)}
    >
      <CouponOption coupon={coupon} />
    </CheckBlockButton>
  ));
}

const styles = StyleSheet.create({
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: gridUnits(1) },
  picture: { width: 184, height: 184 },
});
