import { useEffect, useRef } from 'react';
import { NotificationModal, type NotificationModalHandle } from '@/components/notices/NotificationModal';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPrice, type Pesos } from '@/domain/money';
import { useTranslation } from '@/texts/TranslationProvider';
import { useServicesFlow } from '../shared/useServicesFlow';
import { balanceNotice } from './rules';

/** Warns once of each low balance. */
export function BalanceNotice({ balance }: { balance: Pesos }) {
  const { warning, error } = useTranslation().t.serviceAndChargesPaymentDetail;
  const flow = useServicesFlow();
  const notice = useRef<NotificationModalHandle>(null);
  useEffect(() => notice.current?.open(), [balance]);

  const kind = balanceNotice(balance);
  if (!kind) return null;
  const shared = {
    notificationType: kind,
    buttonLabel: warning.button,
    onPress: flow.pushToServiceAndChargesAddFounds,
  } as const;
  if (kind === 'error') {
    return (
      <NotificationModal
        ref={notice}
        {...shared}
        title={error.title(formatPrice(balance))}
        description={error.description}
      />
    );
  }
  return (
    <NotificationModal ref={notice} {...shared} title={warning.title}>
      <TypographyLegacy.Caption>{warning.description}</TypographyLegacy.Caption>
      <TypographyLegacy.CaptionSemiBold>{formatPrice(balance)}</TypographyLegacy.CaptionSemiBold>
    </NotificationModal>
  );
}
