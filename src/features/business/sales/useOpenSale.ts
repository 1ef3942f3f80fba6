/*
 * Answers a touch on a sale's row with an analytics event and, after a short pause, the push of
 * its detail screen. A separate hook asks for the merchant as soon as the user's record carries a
 * shopkeeper id, and holds the resulting business id in state. The handler reads that state at the
 * moment of the touch, so a touch that comes before the answer opens the detail with an undefined
 * id.
 */
import { useEffect, useState } from 'react';
import { getPragaConfiguration } from '@/config/pragaConfiguration';
import type { TransactionListItem } from '@/domain/sales/transactions';
import { isServiceTransaction } from '@/domain/sales/vocabulary';
import { EventType } from '@/domain/tracking/analytics';
import { RootFlowName } from '@/navigation/routes';
import { useClock, useNavigation } from '@/ports/accessors';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useGetUserInformation } from '@/state/session';
import { useCheckRegisterMerchant } from '@/state/terminal/operations';
import { useSendAnalyticsEvent } from '@/state/tracking';

/** Milliseconds for which a row is seen pressed. */
const PRESS_SEEN = 250;

/** The shop's id at the card processor; nothing until it is known. */
function usePragaBusinessId() {
  const { userInformation } = useGetUserInformation();
  const { checkRegisterMerchant } = useCheckRegisterMerchant();
  const [businessId, setBusinessId] = useState<number>();
  useEffect(() => {
    if (!userInformation?.shopkeeperId) return;
    // A businessID of 0 ends as undefined too, because of the `||`. A failed check is only logged
    // and leaves the state as it was.
    checkRegisterMerchant(userInformation.shopkeeperId)
      .then((merchant) => setBusinessId(getPragaConfiguration(Number(merchant.businessId)).businessID || undefined))
      .catch((failure: unknown) => console.log('The merchant check failed:', String(failure)));
  }, [userInformation, checkRegisterMerchant]);
  return businessId;
}

/** What a touch on a row of the sales does. */
export function useOpenSale() {
  const { currentFlow } = useNavigation(RootFlowName.MY_BUSINESS);
  const { clock } = useClock();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { leave } = useLeaving();
  const pragaBusinessId = usePragaBusinessId();

  return function handlePress(sale: TransactionListItem) {
    const { title, transactionId, category, settlementHasBeenDone, paymentMethod, total } = sale;
    const isService = isServiceTransaction(sale);
    // For a sale that is no service the spread adds nothing, so the event lacks both keys instead
    // of carrying undefined ones.
    const ofService = isService ? { category, settlementHasBeenDone } : {};
    void sendAnalyticsEvent(EventType.TRANSACTION_DETAIL, { title, transactionId, ...ofService, paymentMethod, total });
    const params = { transactionId, transactionCategory: isService ? category : undefined, pragaBusinessId };
    // The params are fixed before the pause: an id that arrives during these 250 ms does not reach
    // the pushed screen.
    void clock.sleep(PRESS_SEEN).then(() => leave(() => currentFlow.pushToTransactionDetail(params)));
  };
}
