import type { ComponentType } from 'react';
import { Loader } from '@/components/loading/Loader';
import { FinancesLayout } from '@/components/screens/FinancesLayout';
import { InfoScreenLayout } from '@/components/screens/InfoScreenLayout';
import { ReadFailure } from '@/components/screens/ReadFailure';
import type { GiroOnboarding } from '@/domain/financing/giro';
import { RootFlowName } from '@/navigation/routes';
import { useGetUserInformation } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { useHiddenHeader } from '../shared/useHiddenHeader';
import { useGetGiroPersonalInformation } from './operations';

export interface Application {
  onboarding: GiroOnboarding;
  /** What is at hand is being read again. */
  isReading: boolean;
  /** The read that the page began with has ended. */
  isRead: boolean;
}

/** Reads the application as the page opens. Its form is not drawn, and so saves nothing, until there is a record. */
export function WithApplication({ Form }: { Form: ComponentType<Application> }) {
  const user = useGetUserInformation();
  const netsuiteId = user.userInformation?.shopNetsuiteId ?? '';
  const read = useGetGiroPersonalInformation(netsuiteId, { enabled: Boolean(netsuiteId) });

  const onboarding = read.data?.onboarding;
  if (onboarding) {
    return (
      <Form
        onboarding={onboarding.prospect ? onboarding : { ...onboarding, prospect: NO_PROSPECT }}
        isReading={read.isFetching}
        isRead={read.isFetchedAfterMount}
      />
    );
  }
  const missing = netsuiteId ? read : user;
  if (missing.isPending || missing.isFetching) return <Reading />;
  return (
    <FinancesLayout>
      <ReadFailure error={missing.error} screen={RootFlowName.FINANCES_GIRO} onRetry={missing.refetch} />
    </FinancesLayout>
  );
}

const NO_PROSPECT = {};

export const Reading = () => (
  <FinancesLayout>
    <Loader />
  </FinancesLayout>
);

/** For a failure of the form, to which its button leads back. */
export function GiroError({ onRetry }: { onRetry: () => void }) {
  const { title, description, retyButton } = useTranslation().t.serviceAndChargesPaymentResult;
  useHiddenHeader();
  return (
    <InfoScreenLayout
      type="error"
      title={title}
      description={description}
      buttonProps={{ title: retyButton, onPress: onRetry }}
    />
  );
}
