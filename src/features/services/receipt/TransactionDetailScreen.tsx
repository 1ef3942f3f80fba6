/*
 * Shows the receipt of one transaction from its route parameters, handing them to the shared
 * receipt layout.
 */
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useServicesFlow } from '../shared/useServicesFlow';
import { ServiceAndChargesReceiptLayout } from './ReceiptLayout';

export function ServiceAndChargesTransactionDetailScreen() {
  // These three are taken out because the layout knows them under other names or not at all; the
  // rest is spread as it is.
  const { comissionAmount, isTelecomPrepaid, idTransaction, ...receipt } = useParams(
    Route.SERVICE_AND_CHARGES_TRANSACTION_DETAIL,
  );
  // Used only when there is a transaction id to share.
  const flow = useServicesFlow();
  return (
    <ServiceAndChargesReceiptLayout
      {...receipt}
      date={new Date(receipt.date)}
      profit={comissionAmount}
      isPhone={isTelecomPrepaid}
      onShareButtonPress={
        idTransaction
          ? () => flow.pushToServiceAndChargesShareProofOfPayment({ transactionId: idTransaction })
          : undefined
      }
    />
  );
}
