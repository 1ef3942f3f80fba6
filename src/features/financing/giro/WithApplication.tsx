import type { ComponentType } from 'react';
import { Loader } from '@/components/loading/Loader';
import { FinancesLayout } from '@/components/screens/FinancesLayout';
import { InfoScreenLayout } from '@/components/screens/InfoScreenLayout';
import type { GiroOnboarding } from '@/domain/financing/giro';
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
  return missing.isPending || missing.isFetching ? <Reading /> : <Failure onRetry={() => void missing.refetch()} />;
}

const NO_PROSPECT = {};

export const Reading = () => (
  <FinancesLayout>
    <Loader />
  </FinancesLayout>
);

interface FailureProps {
  onRetry: () => void;
}

/** Its button leads back to the form, so the page needs no header. */
export function GiroError(props: FailureProps) {
  useHiddenHeader();
  return <Failure {...props} />;
}

function Failure({ onRetry }: FailureProps) {
  const { title, description, retyButton } = useTranslation().t.serviceAndChargesPaymentResult;
  return (
    <InfoScreenLayout
      type="error"
      title={title}
      description={description}
      buttonProps={{ title: retyButton, onPress: onRetry }}
    />
  );
}
