import { useEffect } from 'react';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarStyle } from '@/components/statusBar/useStatusBarStyle';
import { EventType } from '@/domain/tracking/analytics';
import { SellBillerFlowScreen } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useReportFailure } from '@/state/errorBus';
import { useSendAnalyticsEvent } from '@/state/tracking';
import { useOnce } from '@/state/useOnce';
import { useBillersRepositoryBiller } from '../operations';
import { BillerDetails } from '../rules';
import { SaleForm } from './SaleForm';

export function PayBillerContent() {
  const params = useParams(SellBillerFlowScreen.PAY_BILLER);
  const { billerDetails, error } = useBillersRepositoryBiller(params.billerId);
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  useReportFailure(error);
  useStatusBarStyle(StatusBarStyle.DARK_CONTENT);
  useOnce(() => void sendAnalyticsEvent(EventType.SCREEN_VIEW));
  useEffect(() => {
    if (billerDetails) void sendAnalyticsEvent(EventType.SCREEN_VIEW, { provider: billerDetails.name });
  }, [billerDetails, sendAnalyticsEvent]);

  const variant = billerDetails && BillerDetails.getVariantById(billerDetails, params.billerVariantId);
  if (!variant) return null;
  return <SaleForm key={variant.id} biller={billerDetails} variant={variant} params={params} />;
}
