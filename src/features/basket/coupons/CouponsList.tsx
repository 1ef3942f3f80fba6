import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { DumpDropShadowStyle } from '@/components/layout/DumpDropShadowStyle';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { TextField } from '@/components/textFields/TextField';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { CouponsFlowScreen as Route } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useFetchUserAvailableCoupons } from '@/state/coupons';
import { useReportFailure } from '@/state/errorBus';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { SectionLabel } from '../SectionLabel';
import { CouponsListLoader } from '../loaders';
import { CouponListContent } from './CouponListContent';
import { isOfferedFor } from './couponTexts';
import { useCouponCheck } from './useCouponCheck';

/** The coupons that this order can take, and a field for any other. */
export function CouponsList() {
  const { payment, validation } = useTranslation().t.basketCheckout;
  const params = useParams(Route.COUPONS_LIST_CHECKOUT);
  const { coupons, isLoading, error, refetch } = useFetchUserAvailableCoupons();
  const check = useCouponCheck(params);
  useSetScreenAnalytics(Route.COUPONS_LIST_CHECKOUT);
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[500]);
  useReportFailure(coupons && error, Route.COUPONS_LIST_CHECKOUT);

  if (isLoading) {
    return (
      <SafeAreaScreen>
        <CouponsListLoader />
      </SafeAreaScreen>
    );
  }
  const total = params.basketPrices?.priceAfterTaxes ?? 0;
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      <ViewAvoidingKeyboard>
        {/* It stays in sight: it also tells why a coupon far down the list is refused. */}
        <View style={styles.entry}>
          <SectionLabel>{payment.enterOrSelectACoupon}</SectionLabel>
          <TextField.Coupon
            label={payment.coupons}
            placeholder={validation.placeholder}
            autoCorrect={false}
            value={check.typedMask}
            onChangeText={check.handleCouponMaskTextInputChange}
            onSubmitEditing={() => check.handleApplyCoupon()}
            isLoading={check.isChecking}
            isValidated={Boolean(check.result)}
            {...check.result}
          />
        </View>
        <ScrollView keyboardShouldPersistTaps="handled" tabIndex={0} contentContainerStyle={styles.list}>
          {coupons ? (
            <CouponListContent
              couponList={coupons.coupons.filter((coupon) => isOfferedFor(coupon, total))}
              selectedCouponFromList={check.selectedCoupon}
              onCouponSelect={check.handleCouponSelect}
            />
          ) : (
            <ReadFailure error={error} screen={Route.COUPONS_LIST_CHECKOUT} onRetry={refetch} />
          )}
        </ScrollView>
        <DumpDropShadowStyle>
          <Button.Primary
            title={validation.apply}
            disabled={!check.canApply}
            isLoading={check.isChecking}
            onPress={() => check.handleApplyCoupon()}
          />
        </DumpDropShadowStyle>
      </ViewAvoidingKeyboard>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  entry: { gap: gridUnits(1), padding: gridUnits(2), paddingBottom: gridUnits(1) },
  list: { flexGrow: 1, gap: gridUnits(2), padding: gridUnits(2), paddingTop: gridUnits(1) },
});
