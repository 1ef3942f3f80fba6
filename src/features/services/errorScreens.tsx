/*
 * Two full-screen failure messages of the services flow, each with one button that resets the flow
 * to its main home. The general one lets its route params replace the wording, while the payment
 * one has fixed texts and also holds the back action for as long as it is mounted.
 */
import { InfoScreenLayout } from '@/components/screens/InfoScreenLayout';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { useServicesFlow } from './shared/useServicesFlow';

export function ServiceAndChargesErrorScreen() {
  const texts = useTranslation().t.serviceAndChargesPaymentResult;
  // Each default stands in for its own param, so a caller may pass only a title. An empty string
  // counts as given and is shown.
  const { title = texts.title, description = texts.description } = useParams(Route.SERVICE_AND_CHARGES_GENERAL_ERROR);
  const flow = useServicesFlow();
  return (
    <InfoScreenLayout
      type="error"
      title={title}
      description={description}
      buttonProps={{ title: texts.retyButton, onPress: flow.resetToServiceAndChargesMainHome }}
    />
  );
}

/** Only for a payment that surely was not made. */
export function ServiceAndChargesPaymentTransactionError() {
  const { t } = useTranslation();
  const flow = useServicesFlow();
  useHoldOnBack(true);
  return (
    <InfoScreenLayout
      type="error"
      title={t.serviceAndChargesPaymentResult.title}
      description={t.serviceAndChargesPaymentResult.description}
      buttonProps={{
        title: t.serviceAndChargesRegisterPaymentErrorScreen.button,
        onPress: flow.resetToServiceAndChargesMainHome,
      }}
    />
  );
}
