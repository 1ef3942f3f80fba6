import { InfoScreenLayout } from '@/components/screens/InfoScreenLayout';
import { useBackLeadsTo } from '@/components/screens/useBackLeadsTo';
import { COLORS } from '@/components/tokens/colors';
import { AppsFlyerEventType } from '@/domain/tracking/attribution';
import { RootFlowName } from '@/navigation/routes';
import { PullToRefresh } from '@/platform/PullToRefresh';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { PsRtaAnalyticsScreen, useAttributionOnOpen, useScreenView } from '../analytics';
import { useBackToHome } from '../shared/useServicesFlow';

export function ServiceAndChargesActivateSuccessScreen() {
  const { button, ...texts } = useTranslation().t.ServiceAndChargesActivateSuccessScreen;
  const backToHome = useBackToHome();
  useAttributionOnOpen(AppsFlyerEventType.PS_RT_REGISTRATION_COMPLETED);
  return <InfoScreenLayout type="success" {...texts} buttonProps={{ title: button, onPress: () => backToHome() }} />;
}

export function ServiceAndChargesActivateErrorScreen() {
  const { button, ...texts } = useTranslation().t.ServiceAndChargesActivateErrorScreen;
  const { rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  useScreenView(PsRtaAnalyticsScreen.ONBOARDING_TECHNICAL_FAILED);
  useAttributionOnOpen(AppsFlyerEventType.PS_RT_REGISTRATION_FAILED);
  return (
    <InfoScreenLayout type="error" {...texts} buttonProps={{ title: button, onPress: () => rootFlow.resetToHome() }} />
  );
}

/** A pull has the stack read the account's state again, behind its own spinner. */
export function ServiceAndChargesActivatePendingScreen({ onRefresh }: { onRefresh: () => void }) {
  const { button, ...texts } = useTranslation().t.serviceAndChargesRegisterPaymentPendingScreen;
  const { rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  // Below it may lie the filled form, ready to register the shop again.
  const goShopping = useBackLeadsTo(() => rootFlow.resetToHome());
  useScreenView(PsRtaAnalyticsScreen.ONBOARDING_PENDING);
  // Attribution counts an account that is not ready yet as a failed registration.
  useAttributionOnOpen(AppsFlyerEventType.PS_RT_REGISTRATION_FAILED);
  return (
    <InfoScreenLayout
      type="pending"
      {...texts}
      buttonProps={{ title: button, onPress: goShopping }}
      refreshControl={<PullToRefresh onRefresh={onRefresh} color={COLORS.PRIMARY[500]} />}
    />
  );
}
