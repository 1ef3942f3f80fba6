import type { PaymentMovement } from '@/domain/services/movements';
import { PaymentTransactionState } from '@/domain/services/vocabulary';
import { useServicesFlow } from '../shared/useServicesFlow';
import { receiptOf } from './rules';

/** A pending payment has no receipt yet: on one it would look failed. */
export function useOpenMovement() {
  const flow = useServicesFlow();
  return (movement: PaymentMovement) =>
    movement.state === PaymentTransactionState.PENDING
      ? flow.pushToServiceAndChargesPendingTransaction({ countDown: 0, resetNavigation: false })
      : flow.pushToServiceAndChargesTransactionDetail(receiptOf(movement));
}
