import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { DismissKeyboard } from '@/components/layout/DismissKeyboard';
import { SelectableListItemImage } from '@/components/lists/SelectableListItemImage';
import SkeletonBar from '@/components/loading/SkeletonBar';
import { BottomButtonLayout } from '@/components/screens/BottomButtonLayout';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { InputCurrencyIcon } from '@/components/textFields/iconInputs';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, FontSize, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPrice } from '@/domain/money';
import { amountOrZero, parseDisplayAmount } from '@/domain/services/display';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useAnalytics, useKeyboard, useParams } from '@/ports/accessors';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useTranslation } from '@/texts/TranslationProvider';
import { PsRtaAnalyticsScreen } from '../analytics';
import { useGetBalance } from '../operations';
import { DetailRow } from '../shared/DetailRow';
import { titleHeader } from '../shared/headers';
import { LargeAmount } from '../shared/LargeAmount';
import { useServicesFlow } from '../shared/useServicesFlow';
import { BalanceNotice } from './BalanceNotice';
import { canPay, DEFAULT_GAIN, isPrepaid, totalOf } from './rules';

export function ServiceAndChargesPaymentDetail() {
  const { t } = useTranslation();
  const texts = t.serviceAndChargesPaymentDetail;
  const { showCommission = true, showConcept = false, ...sale } = useParams(Route.SERVICE_AND_CHARGES_PAYMENT_DETAIL);
  const { name = '', image, reference, concept, variableAmount = true } = sale;
  const flow = useServicesFlow();
  const { keyboard } = useKeyboard();

  const isTopUp = isPrepaid(sale);
  const navigation = useContext(NavigationContext);
  useLayoutEffect(() => {
    if (isTopUp) navigation?.setOptions(titleHeader(t.paymentServices.topUp.header.title));
  }, [isTopUp, navigation, t]);

  const { servicePaymentBalance, error, refetch } = useGetBalance();
  const balance = servicePaymentBalance?.balance ?? 0;
  const { analytics } = useAnalytics();
  useEffect(() => void analytics.setCurrentScreen(PsRtaAnalyticsScreen.CHECKOUT), [analytics, balance]);

  // Nothing typed yet: a second touch in the list before may still put another offer in this one's place.
  const [typed, setTyped, newestTyped] = useFreshState<string | undefined>(undefined);
  const offered = parseDisplayAmount(sale.amountToPay ?? 0);
  const commission = sale.commission ?? 0;
  const gains = sale.gains ?? DEFAULT_GAIN;
  const priceOf = (text = offered) => {
    const amount = amountOrZero(text);
    return { amount, total: totalOf(amount, commission) };
  };
  const { amount, total } = priceOf(typed);

  const confirm = () => {
    const newest = priceOf(newestTyped());
    if (!canPay({ balance, ...newest })) return;
    keyboard.dismiss();
    flow.pushToServiceAndChargesCharges({
      ...sale,
      variableAmount,
      commission,
      gains,
      amountToPay: newest.amount,
      totalToPay: newest.total,
    });
  };

  if (error && !servicePaymentBalance) {
    return <ReadFailure error={error} screen={Route.SERVICE_AND_CHARGES_PAYMENT_DETAIL} onRetry={refetch} />;
  }
  return (
    <BottomButtonLayout
      buttonProps={{
        title: texts.button(formatPrice(total), isTopUp),
        // The total must never be cut.
        typographyProps: { size: FontSize.SM, numberOfLines: 2 },
        disabled: !canPay({ balance, amount, total }),
        onPress: confirm,
      }}
    >
      {servicePaymentBalance && <BalanceNotice balance={balance} />}
      <DismissKeyboard>
        <View style={styles.balance}>
          <TypographyLegacy.Caption color={FontColor.SURFACE700}>{texts.availableBalance}</TypographyLegacy.Caption>
          {servicePaymentBalance ? <LargeAmount amount={balance} size={FontSize.XL} /> : <SkeletonBar />}
        </View>
        <View style={styles.detail}>
          <View>
            <TypographyLegacy.Headline role="heading">{texts.company}</TypographyLegacy.Headline>
            <SelectableListItemImage title={name} source={image ?? undefined} />
          </View>
          <TypographyLegacy.Headline role="heading">{texts.paymentDetail}</TypographyLegacy.Headline>
          {variableAmount ? (
            <InputCurrencyIcon
              label={texts.amountToPay}
              value={typed ?? offered}
              onChange={setTyped}
              leftIconName="currency-dollar"
              iconColor={COLORS.SURFACE[500]}
              textAlign="right"
              keyboardType="numeric"
              success={texts.quantityLegend}
            />
          ) : (
            <View accessible style={styles.fixed}>
              <TypographyLegacy.Caption color={FontColor.SURFACE700}>{texts.amountToPay}</TypographyLegacy.Caption>
              <TypographyLegacy.H3>{formatPrice(amount)}</TypographyLegacy.H3>
            </View>
          )}
          {!!reference && <DetailRow label={isTopUp ? texts.phoneNumber : texts.reference} value={reference} />}
          {!!concept && showConcept && <DetailRow label={texts.concept} value={concept} />}
          <DetailRow label={texts.serviceTotal} value={formatPrice(amount)} />
          {!isTopUp && showCommission && <DetailRow label={texts.commission} value={formatPrice(commission)} />}
          <View style={styles.rule} />
          <DetailRow label={texts.totalToPay} value={formatPrice(total)} isStrong />
          <DetailRow label={texts.yourGain} value={formatPrice(gains)} color={FontColor.SUCCESS} />
        </View>
      </DismissKeyboard>
    </BottomButtonLayout>
  );
}

const styles = StyleSheet.create({
  balance: {
    height: gridUnits(8),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: gridUnits(2),
    backgroundColor: COLORS.PRIMARY[100],
  },
  detail: { gap: gridUnits(1.5), padding: gridUnits(2) },
  fixed: { padding: gridUnits(1.5), borderRadius: gridUnits(1), backgroundColor: COLORS.SURFACE[200] },
  rule: { height: 1, backgroundColor: COLORS.SURFACE[400] },
});
