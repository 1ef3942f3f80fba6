import type { ReactNode } from 'react';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { SuccessRegisterContent } from '@/components/terminal/SuccessRegisterContent';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

/** Every way back leads to the tabs, never to the form that has been sent. */
export function RegistrationOutcome({ title, children }: { title: string; children?: ReactNode }) {
  const texts = useTranslation().t.registerBusiness;
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const goToCharge = () => currentFlow.backToRestock();
  useHoldOnBack(true, goToCharge);
  return (
    <SuccessRegisterContent
      title={title}
      description={texts.dataUpdatedDescription}
      labelButton={texts.goToCharge}
      actionButton={goToCharge}
    >
      {children}
    </SuccessRegisterContent>
  );
}
