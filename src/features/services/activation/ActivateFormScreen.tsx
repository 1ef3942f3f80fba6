import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { InputDateForm } from '@/components/forms/InputDateForm';
import { InputForm } from '@/components/forms/InputForm';
import { useYupValidationResolver } from '@/components/forms/useYupValidationResolver';
import { LoadingWrapper } from '@/components/loading/Loader';
import { BottomButtonLayout } from '@/components/screens/BottomButtonLayout';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { SERVICE_PAYMENT_REGISTRATION_EMAIL } from '@/config/contact';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { readServicePaymentFlowAgain } from '@/state/servicePayment';
import { useTranslation } from '@/texts/TranslationProvider';
import { PsRtaAnalyticsScreen, useScreenView } from '../analytics';
import { useRegisterUserPayment } from '../operations';
import { useServicesFlow } from '../shared/useServicesFlow';
import { birthDateText, getUserPaymentSchema, type ActivationValues } from './registration';

export function ServiceAndChargesActivateFormScreen() {
  const { t } = useTranslation();
  const labels = t.myPersonalInformation;
  const flow = useServicesFlow();
  const { hasLeft, leave } = useLeaving();
  const queryClient = useQueryClient();
  const { registerUserPayment } = useRegisterUserPayment();
  const [termsAcceptedAt] = useState(() => new Date().toISOString());
  useScreenView(PsRtaAnalyticsScreen.ONBOARDING_PERSONAL_DATA);

  const resolver = useYupValidationResolver<ActivationValues>(getUserPaymentSchema(t));
  const {
    control,
    handleSubmit,
    formState: { isValid },
  } = useForm({ resolver, mode: 'onChange' });

  /** Where the form was left, the account would still be offered for activation. */
  const end = (step: () => void) => (hasLeft() ? void readServicePaymentFlowAgain(queryClient) : leave(step));
  const { submit, isSubmitting } = useSubmit(({ dateOfBirth, ...names }: ActivationValues) =>
    registerUserPayment({
      ...names,
      dateOfBirth: birthDateText(dateOfBirth),
      termsAcceptedAt,
      email: SERVICE_PAYMENT_REGISTRATION_EMAIL,
    }).then(
      () => end(flow.pushToServiceAndChargesOnboardingActivateServicePending),
      () => end(flow.pushToServiceAndChargesOnboardingActivateServiceError),
    ),
  );

  return (
    <LoadingWrapper isLoading={isSubmitting}>
      <BottomButtonLayout
        buttonProps={{
          title: t.common.continue,
          disabled: !isValid,
          onPress: () => void handleSubmit((values) => submit(values))(),
        }}
      >
        <View style={styles.form}>
          <TypographyLegacy.H3 role="heading" style={styles.title}>
            {t.ServiceAndChargesActivateFormScreen.title}
          </TypographyLegacy.H3>
          <InputForm control={control} name="firstName" label={labels.name} />
          <InputForm control={control} name="fathersSurname" label={labels.fatherLastName} />
          <InputForm control={control} name="mothersSurname" label={labels.motherLastName} />
          <InputDateForm control={control} name="dateOfBirth" label={labels.birthDate} />
        </View>
      </BottomButtonLayout>
    </LoadingWrapper>
  );
}

const styles = StyleSheet.create({
  form: { gap: gridUnits(1), padding: gridUnits(2) },
  title: { marginVertical: gridUnits(1) },
});
