import { InfoScreenLayout } from '@/components/screens/InfoScreenLayout';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { useTranslation } from '@/texts/TranslationProvider';
import { useBackToHome } from '../shared/useServicesFlow';

export function ServiceAndChargesRegisterPaymentSuccessScreen() {
  const { button, ...texts } = useTranslation().t.serviceAndChargesRegisterPaymentSuccessScreen;
  const backToHome = useBackToHome();
  const finish = () => backToHome({ refetch: 'paymentSuccess' });
  // Below it lies the filled form, ready to be sent again.
  useHoldOnBack(true, finish);
  return <InfoScreenLayout type="success" {...texts} buttonProps={{ title: button, onPress: finish }} />;
}

export function ServiceAndChargesRegisterPaymentErrorScreen() {
  const { button, ...texts } = useTranslation().t.serviceAndChargesRegisterPaymentErrorScreen;
  const backToHome = useBackToHome();
  return <InfoScreenLayout type="error" {...texts} buttonProps={{ title: button, onPress: () => backToHome() }} />;
}
