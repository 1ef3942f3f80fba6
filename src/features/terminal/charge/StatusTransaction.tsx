/*
 * Shows a card charge from start to finish, one view at a time. A sale with both amounts goes to
 * the charge hook, whose attempt and view decide what is rendered; any other sale gets the card
 * prompt without a charge being started. An outcome comes before the view, and the signature pad
 * stays mounted beside the other views.
 */
import { Loader } from '@/components/loading/Loader';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarStyle } from '@/components/statusBar/useStatusBarStyle';
import { isServiceTransaction } from '@/domain/sales/vocabulary';
import { PaymentTPVFlowScreen, RootFlowName } from '@/navigation/routes';
import type { PaymentTPVParams } from '@/navigation/saleParams';
import { getCardReader } from '@/platform/cardReader/getCardReader';
import { useNavigation, useParams } from '@/ports/accessors';
import { useTPVStatusContext } from '@/state/holders/cardTerminal';
import { useOnce } from '@/state/hooks/useOnce';
import { ChargeCard } from '../ChargeCard';
import { EnterCVV } from './EnterCVV';
import { FailedSell } from './FailedSell';
import { SignComponent } from './SignComponent';
import { SomethingWentWrong } from './SomethingWentWrong';
import { SuccessfullSell } from './SuccessfullSell';
import { useCharge } from './useCharge';
import { EnterPin, ValidatingCardInfo } from './waitingViews';

export function StatusTransaction() {
  const sale = useParams(PaymentTPVFlowScreen.START_TRANSACTION);
  useStatusBarStyle(StatusBarStyle.LIGHT_CONTENT);
  // An amount of 0 counts as missing, so it never reaches the charge hook.
  return sale.amount && sale.amountWithComission ? <CardCharge sale={sale} /> : <NothingToCharge sale={sale} />;
}

function NothingToCharge({ sale }: { sale: PaymentTPVParams }) {
  const { currentFlow } = useNavigation(RootFlowName.PAYMENT_TPV);
  const { tpvStatus } = useTPVStatusContext();
  // Reached with an amount only if the amount with commission is missing or 0. Such a sale goes
  // back when no reader is connected; without an amount the card prompt stays.
  useOnce(() => {
    if (sale.amount && !tpvStatus?.connected) currentFlow.goToPreviousScreen();
  });
  return <ChargeCard />;
}

/**
 * Without a reader nothing is sent. A rejection from the reader is logged and goes no further.
 */
const setAmexCVV = async (value: string) => getCardReader()?.module.setAmexCVV(value).catch(console.log);

function CardCharge({ sale }: { sale: PaymentTPVParams }) {
  const { view, attempt, businessId, retry, cancel, onSignedTransaction, onVoucher } = useCharge(sale);
  const { outcome, result, transactionId } = attempt;
  const billerName = sale.billerName ?? '';

  // For a service sale whose card is unknown or charged, the error page resets to the home instead
  // of pushing it, so the filled form cannot be charged again from there.
  if (outcome?.view === 'error') {
    return (
      <SomethingWentWrong errorCode={outcome.code} card={outcome.card} isBillerSale={isServiceTransaction(sale)} />
    );
  }
  // What is left is a decline, the one outcome that offers a retry.
  if (outcome) {
    return (
      <FailedSell
        billerName={billerName}
        errorCode={outcome.code}
        isAmex={outcome.isAmex}
        onPressRetry={retry}
        onPressCancel={cancel}
      />
    );
  }
  return (
    <>
      {view === 'waiting' && <Loader />}
      {view === 'card' && <ChargeCard />}
      {view === 'pin' && <EnterPin />}
      {view === 'cvv' && <EnterCVV onPress={setAmexCVV} />}
      {view === 'validation' && <ValidatingCardInfo />}
      {view === 'success' && (
        <SuccessfullSell billerName={billerName} amount={sale.amountWithComission} folio={transactionId} />
      )}
      {/* Hidden, not removed: an iPhone's pad tells of the voucher after the customer has signed. */}
      {result && !result.isChipPin && !result.isQPS && (
        <SignComponent
          transaction={result}
          businessId={businessId}
          visible={view === 'signature'}
          onSignedTransaction={onSignedTransaction}
          onVoucher={onVoucher}
        />
      )}
    </>
  );
}
