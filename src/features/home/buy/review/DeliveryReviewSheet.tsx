import { Portal } from '@gorhom/portal';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef, useState } from 'react';
import { BottomSheetHeader } from '@/components/headers/BottomSheetHeader';
import { Notification } from '@/components/notices/Notification';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { Order } from '@/domain/marketplace/Order';
import { RootFlowName } from '@/navigation/routes';
import { useExternalBottomSheet } from '@/ports/accessors';
import type { ExternalBottomSheetHandle } from '@/ports/components';
import { useReportFailure } from '@/state/errorBus';
import { useAfter } from '@/state/hooks/useAfter';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useOnce } from '@/state/hooks/useOnce';
import { useFetchLastUnreviewedOrder, useSaveOrderExperienceReview } from '@/state/orders';
import { useTranslation } from '@/texts/TranslationProvider';
import { Label } from './Label';
import { OrderExperienceReview, type ReviewAnswers } from './OrderExperienceReview';

/** Milliseconds. */
const THANKS_TIME = 5000;

/** Its first line is small, and would touch the sheet's handle. */
const belowHandle = { marginTop: gridUnits(1) };

/** Asks how the last delivery went, once in the home's life, as soon as it `canOpen`. */
export function DeliveryReviewSheet({ canOpen }: { canOpen: boolean }) {
  const { t } = useTranslation();
  const { ExternalBottomSheet } = useExternalBottomSheet();
  const navigation = useContext(NavigationContext);
  const { lastUnreviewedOrder, error, isFetching } = useFetchLastUnreviewedOrder();
  useReportFailure(error, RootFlowName.HOME);

  // Kept, since the next unrated order arrives while the sheet is still closing.
  const [order, setOrder] = useState<Order>();
  if (!order && lastUnreviewedOrder && !isFetching) setOrder(lastUnreviewedOrder);

  const sheet = useRef<ExternalBottomSheetHandle>(null);
  useOnce(
    () => {
      navigation?.getParent()?.setOptions({ gestureEnabled: false });
      sheet.current?.present();
    },
    canOpen && Boolean(order),
  );

  // Held here: a link may open another screen meanwhile, and the sheet's content goes until the person is back.
  const answers = useFreshState<ReviewAnswers>({ option: null, inputText: '', comments: null });
  const saving = useSaveOrderExperienceReview();
  const [additionalCommentsEnabled, setAdditionalCommentsEnabled] = useState(false);
  const [isThanking, setIsThanking] = useState(false);
  useAfter(THANKS_TIME, () => setIsThanking(false), isThanking);

  if (!order) return null;
  const mode = { additionalCommentsEnabled, setAdditionalCommentsEnabled };
  return (
    <>
      <ExternalBottomSheet
        refBottomSheet={sheet}
        snapPoints={additionalCommentsEnabled ? ['10%', '75%'] : ['5%', 600]}
        content={
          <>
            <BottomSheetHeader styleMainContainer={belowHandle}>
              <Label {...mode} orderNumber={order.salesOrderId} orderDateDelivered={order.finalDeliveryDate} />
            </BottomSheetHeader>
            <OrderExperienceReview
              {...mode}
              {...{ order, answers, saving }}
              onEnd={(isSaved) => {
                setIsThanking(isSaved);
                sheet.current?.forceClose();
              }}
            />
          </>
        }
      />
      {isThanking && (
        <Portal>
          <Notification.Normal
            {...t.orderExperienceReview.notification}
            tablerIconName="info-circle"
            withButton
            buttonText={t.common.understood}
            onButtonClick={() => setIsThanking(false)}
          />
        </Portal>
      )}
    </>
  );
}
