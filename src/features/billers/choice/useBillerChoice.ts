import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import type { BillerInfo, BillerVariantInfo } from '@/domain/sales/billers';
import { EventType } from '@/domain/tracking/analytics';
import type { BillerSaleParams } from '@/navigation/saleParams';
import { useBillersRepository } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useNewest } from '@/state/hooks/useNewest';
import { useSendAnalyticsEvent } from '@/state/tracking';
import { billerRead } from '../operations';
import { BillerVariant } from '../rules';

export interface SaleSteps {
  pushToScanBarcode: (params: BillerSaleParams) => void;
  pushToPayBiller: (params: BillerSaleParams) => void;
}

/** From a press on a biller to the screen that takes the customer's reference. */
export function useBillerChoice(
  steps: SaleSteps,
  { payingWith, category }: Pick<BillerSaleParams, 'payingWith' | 'category'>,
) {
  const queryClient = useQueryClient();
  const { billersRepository } = useBillersRepository();
  const { handleGlobalError } = useHandleGlobalError();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { hasLeft, leave } = useLeaving();
  const { begin } = useNewest();
  const [awaitedId, setAwaitedId] = useState<string>();

  /** Only the biller that was pressed last is answered. */
  function selectBiller(billerId: string, onDetails: (biller: BillerInfo) => void) {
    const isNewest = begin();
    const isWanted = () => isNewest() && !hasLeft();
    const read = billerRead(billersRepository, billerId);
    setAwaitedId(queryClient.getQueryData(read.queryKey) ? undefined : billerId);
    queryClient
      .ensureQueryData(read)
      .finally(() => isNewest() && setAwaitedId(undefined))
      .then(
        (biller) => isWanted() && onDetails(biller),
        (error) => isWanted() && handleGlobalError({ error }),
      );
  }

  const navigateToNextScreenWith = ({ id: billerId, name }: BillerInfo, variant: BillerVariantInfo) =>
    leave(() => {
      const push = BillerVariant.isBarCode(variant) ? steps.pushToScanBarcode : steps.pushToPayBiller;
      push({ payingWith, category, billerId, billerVariantId: variant.id });
      void sendAnalyticsEvent(EventType.SELL_BILLER, { name, billerId, variantId: variant.id });
    });

  return { awaitedId, selectBiller, navigateToNextScreenWith };
}
