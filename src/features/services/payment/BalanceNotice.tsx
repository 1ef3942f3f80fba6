import { useEffect, useRef } from 'react';
import { NotificationModal, type NotificationModalHandle } from '@/components/notices/NotificationModal';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPrice } from '@/domain/money';
import { useIsFocused } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { useServicesFlow } from '../shared/useServicesFlow';
import { balanceNotice } from './rules';

/** Warns once of each low balance, in pesos; never over a later screen, where it would cover the ticket. */
export function BalanceNotice({ balance }: { balance: number }) {
  const { warning, error } = useTranslation().t.serviceAndChargesPaymentDetail;
  const flow = useServicesFlow();
  const isFocused = useIsFocused();
  const notice = useRef<NotificationModalHandle>(null);
  const told = useRef<number>(undefined);
  useEffect(() => {
    if (!isFocused) return notice.current?.close();
    if (told.current !== balance) notice.current?.open();
    told.current = balance;
    return undefined;
  }, [balance, isFocused]);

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
