import { useEffect } from 'react';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarStyle } from '@/components/statusBar/useStatusBarStyle';
import { EventType } from '@/domain/tracking/analytics';
import { RootFlowName, SellBillerFlowScreen } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useOnce } from '@/state/hooks/useOnce';
import { useSendAnalyticsEvent } from '@/state/tracking';
import { useBillersRepositoryBiller } from '../operations';
import { BillerDetails } from '../rules';
import { Unread, useReportFailedRefresh } from '../Unread';
import { SaleForm } from './SaleForm';

export function PayBillerContent() {
  const params = useParams(SellBillerFlowScreen.PAY_BILLER);
  const { currentFlow } = useNavigation(RootFlowName.SELL_BILLER);
  const read = useBillersRepositoryBiller(params.billerId);
  const { billerDetails } = read;
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  useReportFailedRefresh(read);
  useStatusBarStyle(StatusBarStyle.DARK_CONTENT);
  useOnce(() => void sendAnalyticsEvent(EventType.SCREEN_VIEW));
  useEffect(() => {
    if (billerDetails) void sendAnalyticsEvent(EventType.SCREEN_VIEW, { provider: billerDetails.name });
  }, [billerDetails, sendAnalyticsEvent]);

  const variant = billerDetails && BillerDetails.getVariantById(billerDetails, params.billerVariantId);
  if (!variant) return <Unread read={read} onGoBack={currentFlow.goToPreviousScreen} />;
  return <SaleForm key={variant.id} biller={billerDetails} variant={variant} params={params} />;
}
