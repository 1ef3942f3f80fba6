import useCountdown from '@/components/countdown/useCountdown';
import { InfoScreenLayout } from '@/components/screens/InfoScreenLayout';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { useServicesFlow } from '../shared/useServicesFlow';

export function ServiceAndChargesPendingTransactionScreen() {
  const { title, description, understand, goBackButton } = useTranslation().t.serviceAndChargesPendingTransactionScreen;
  const { countDown = 10, resetNavigation = false } = useParams(Route.SERVICE_AND_CHARGES_PENDING_TRANSACTION);
  const flow = useServicesFlow();
  const { time, isFinished } = useCountdown({ initialTimeInSeconds: countDown, mode: 'mm:ss' });
  // Below it lies the charge screen.
  useHoldOnBack(resetNavigation);

  const label = resetNavigation ? understand : goBackButton;
  return (
    <InfoScreenLayout
      type="pending"
      title={title}
      description={description}
      buttonProps={{
        title: isFinished ? label : `${label} ${time}`,
        disabled: !isFinished,
        onPress: resetNavigation ? flow.resetToServiceAndChargesMainHome : flow.goToPreviousScreen,
      }}
    />
  );
}
