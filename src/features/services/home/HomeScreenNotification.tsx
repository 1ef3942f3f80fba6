import { useEffect, useRef, useState } from 'react';
import { NotificationModal, type NotificationModalHandle } from '@/components/notices/NotificationModal';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPrice } from '@/domain/money';
import type { PaymentNotification } from '@/domain/services/sale';
import { useTranslation } from '@/texts/TranslationProvider';
import { useServicesFlow } from '../shared/useServicesFlow';

/** Opens for the states "SUCCESS" and "PENDING" alone: "SUCCESSFUL" is not among them. */
export function HomeScreenNotification({ notification }: { notification?: PaymentNotification }) {
  const { t } = useTranslation();
  const { win, pendingTransaction, successUtility, successTopUp } = t.serviceAndChargesHomeNotification;
  const flow = useServicesFlow();
  const notice = useRef<NotificationModalHandle>(null);
  const isNew = notification?.state === 'SUCCESS' || notification?.state === 'PENDING';
  // Other ways to the home bring no notification, and may find the notice still open.
  const [shown, setShown] = useState(notification);
  if (isNew && notification !== shown) setShown(notification);
  useEffect(() => {
    if (isNew) notice.current?.open();
  }, [isNew, notification]);

  const button = { buttonLabel: t.balance.seeMovements, onPress: flow.pushToServiceAndChargesMovements };
  if (shown?.state === 'PENDING') {
    return <NotificationModal ref={notice} notificationType="warning" {...pendingTransaction} {...button} />;
  }
  return (
    <NotificationModal ref={notice} notificationType="success" title={successUtility.title} {...button}>
      <TypographyLegacy.Caption>
        {win}
        <TypographyLegacy.CaptionSemiBold>{formatPrice(shown?.gains)}</TypographyLegacy.CaptionSemiBold>
        {(shown?.isPhone ? successTopUp : successUtility).description}
      </TypographyLegacy.Caption>
    </NotificationModal>
  );
}
