import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CustomModal } from '@/components/modals/CustomModal';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Order } from '@/domain/marketplace/Order';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { RootFlowName } from '@/navigation/routes';
import { useDateService } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useCancelOrder, useFetchOrdersList } from '@/state/orders';
import { useSendBrazeEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { ORDERS_PER_PAGE } from '../pageSize';
import { isOrderCancellable } from './orderRules';

function CancelationModal({
  visible,
  onClose,
  onCancel,
}: {
  visible: boolean;
  onClose: () => void;
  onCancel: () => void;
}) {
  const texts = useTranslation().t.orderCancelation;
  return (
    <CustomModal.Horizontal
      visible={visible}
      title={texts.ups}
      leftActionLabel={texts.return}
      leftAction={onClose}
      rightActionLabel={texts.cancel}
      rightAction={onCancel}
    >
      <TypographyLegacy.Caption>{texts.doYouWantToContinue}</TypographyLegacy.Caption>
    </CustomModal.Horizontal>
  );
}

function ResultModal({ visible, onContinue }: { visible: boolean; onContinue: () => void }) {
  const { t } = useTranslation();
  return (
    <CustomModal.Vertical
      visible={visible}
      title={t.orderCancelation.whatIsDoneIsDone}
      topActionLabel={t.common.continue}
      topAction={onContinue}
    >
      <TypographyLegacy.Caption>{t.orderCancelation.weCancelledYourOrder}</TypographyLegacy.Caption>
    </CustomModal.Vertical>
  );
}

/** The button, while the order can be cancelled, and its two dialogs. */
export function CancelOrder({ order, refetchOrder }: { order: Order; refetchOrder: () => Promise<unknown> }) {
  const { t } = useTranslation();
  const { dateService } = useDateService();
  const { cancelOrder, isSuccess } = useCancelOrder();
  // Only held: opening an order does not read all pages of the list again.
  const { refetch: refetchList } = useFetchOrdersList(ORDERS_PER_PAGE, { enabled: false });
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { handleGlobalError } = useHandleGlobalError();
  const [dialog, setDialog] = useState<'question' | 'result'>();
  const close = () => setDialog(undefined);

  const { submit: handleCancelOrder, isSubmitting } = useSubmit(async () => {
    close();
    try {
      await cancelOrder(order.orderId);
    } catch (error) {
      handleGlobalError({ error, screen: RootFlowName.ORDERS });
      void refetchList();
      await refetchOrder();
      return;
    }
    void refetchOrder();
    setDialog('result');
    void refetchList();
    sendBrazeEvent(BrazeEventType.CANCELLED_PURCHASE);
  });

  return (
    <>
      {!isSuccess && isOrderCancellable(order, dateService.today()) && (
        <Button.Tertiary
          small
          danger
          icon="trash"
          iconSize={gridUnits(2.5)}
          styleTypography={styles.title}
          title={t.orderDetail.cancelOrder}
          isLoading={isSubmitting}
          onPress={() => setDialog('question')}
          style={styles.button}
        />
      )}
      <CancelationModal visible={dialog === 'question'} onClose={close} onCancel={handleCancelOrder} />
      <ResultModal visible={dialog === 'result'} onContinue={close} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginLeft: gridUnits(0.5) },
  button: { marginVertical: gridUnits(2), backgroundColor: COLORS.DANGER[100] },
});
