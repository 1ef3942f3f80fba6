import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { UserInformation } from '@/domain/session/UserInformation';
import { OrdersFlowScreen, RootFlowName } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useFetchOrder } from '@/state/orders';
import { useGetUserInformation } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { OrderDetailLoader } from '../loaders';
import { CancelledOrNotDeliveredStatus } from './CancelledOrNotDeliveredStatus';
import { CancelOrder } from './CancelOrder';
import { GeneralBox, toShortDate } from './GeneralBox';
import { OrderBreakdown } from './OrderBreakdown';
import { OrderItems } from './OrderItems';
import { isOrderStatusCancelledOrNotDelivered, visualStepOf } from './orderRules';
import { ResendDeliveryWord } from './ResendDeliveryWord';
import { StepDescription, VisualSteps } from './VisualSteps';

const STEPS = [
  ['VALIDATING', 'validating', 'search'],
  ['PREPARING', 'preparing', 'archive'],
  ['IN_DELIVERY', 'inProgress', 'truck'],
  ['DELIVERED', 'delivered', 'home'],
] as const;

const Title = ({ children }: { children: string }) => (
  <TypographyLegacy.Headline role="heading">{children}</TypographyLegacy.Headline>
);

export function OrderDetail() {
  const { t } = useTranslation();
  const { orderId } = useParams(OrdersFlowScreen.ORDER_DETAIL);
  const { order, error, refetch } = useFetchOrder(orderId);
  const { userInformation, error: userError, refetch: refetchUser } = useGetUserInformation();
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[500]);

  if (!order || !userInformation) {
    const failure = order ? userError : error;
    if (!failure) return <OrderDetailLoader />;
    return (
      <SafeAreaScreen>
        <ReadFailure error={failure} screen={RootFlowName.ORDERS} onRetry={order ? refetchUser : refetch} />
      </SafeAreaScreen>
    );
  }

  const texts = t.orderDetail;
  const { priceBreakdown } = t.productCard;
  const step = visualStepOf(order);
  const steps = STEPS.map(([value, label, icon]) => ({
    value,
    label: texts[label],
    icon,
    description: texts.statusDescriptions[value],
  }));
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      {isOrderStatusCancelledOrNotDelivered(step) ? (
        <CancelledOrNotDeliveredStatus
          icon="circle-off"
          label={step === 'CANCELLED' ? texts.orderCancelled : texts.undeliveredOrder}
          description={order.stateDetails?.text}
          style={styles.status}
        />
      ) : (
        <VisualSteps steps={steps} currentValue={step} style={styles.status} />
      )}
      <ScrollView>
        <View style={styles.section}>
          <StepDescription steps={steps} currentValue={step} />
          <View style={styles.number}>
            <TypographyLegacy.CaptionSmall numberOfLines={1} color={FontColor.PRIMARY} weight={FontWeight.SEMI_BOLD}>
              {texts.orderNumber(order.salesOrderId || order.shortId)}
            </TypographyLegacy.CaptionSmall>
            {order.createdAt && (
              <TypographyLegacy.CaptionSmall numberOfLines={1} color={FontColor.PRIMARY}>
                {texts.created(toShortDate(order.createdAt))}
              </TypographyLegacy.CaptionSmall>
            )}
          </View>
          <Title>{texts.ordersProducts(order.orderItems.length)}</Title>
        </View>
        <OrderItems order={order} />
        <View style={[styles.section, styles.boxes]}>
          <Title>{texts.general}</Title>
          <GeneralBox order={order} address={UserInformation.getAddress(userInformation)} />
          <Title>{t.basketCheckout.shoppingBasket.purchaseSummary.summary}</Title>
          <OrderBreakdown
            order={order}
            dropdownElements={[
              { label: priceBreakdown.subtotal, amount: order.prices.priceBeforeTaxes },
              ...(order.prices.taxesBreakdown ?? []).map((tax) => ({
                label: priceBreakdown.taxes[tax.type],
                amount: tax.cost,
              })),
            ]}
          />
          <CancelOrder key={orderId} order={order} refetchOrder={refetch} />
          {order.paymentMethod === 'CREDIT' && step === 'IN_DELIVERY' && <ResendDeliveryWord orderId={orderId} />}
        </View>
      </ScrollView>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  status: { margin: gridUnits(2), marginBottom: gridUnits(0.5) },
  section: { gap: gridUnits(2), paddingHorizontal: gridUnits(2) },
  boxes: { paddingVertical: gridUnits(2) },
  number: { flexDirection: 'row', justifyContent: 'space-between', gap: gridUnits(1), marginTop: gridUnits(0.5) },
});
