import { useEffect } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { tolvekLogoWithName } from '@/assets/logo/logo';
import { Button } from '@/components/buttons/Button';
import { InputForm } from '@/components/forms/InputForm';
import { useYupValidationResolver } from '@/components/forms/useYupValidationResolver';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { nationalNumber } from '@/domain/phoneNumber';
import { AppsFlyerEventType } from '@/domain/tracking/attribution';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useKeyboard, useParams } from '@/ports/accessors';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useSendAppsFlyerEventEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { PsRtaAnalyticsScreen, useScreenView } from '../analytics';
import { useShareProofOfPayment } from '../operations';
import { useDarkStatusBar } from '../shared/useDarkStatusBar';
import { useBackToHome, useServicesFlow } from '../shared/useServicesFlow';
import { useTopUpContext, useTopUpUpdaterContext } from '../topUp/TopUpContext';
import { getShareProofOfPaymentSchema, type ShareValues } from './shareSchema';

export function ServiceAndChargesShareProofOfPayment() {
  const { t } = useTranslation();
  const texts = t.serviceAndChargesShareProofOfPayment;
  const { transactionId, notification } = useParams(Route.SERVICE_AND_CHARGES_SHARE_PROOF_OF_PAYMENT);
  const flow = useServicesFlow();
  const backToHome = useBackToHome();
  const { leave } = useLeaving();
  const { keyboard } = useKeyboard();
  const { shareProofOfPayment, isError } = useShareProofOfPayment();
  const { sendAppsFlyerEvent } = useSendAppsFlyerEventEvent();
  useScreenView(PsRtaAnalyticsScreen.SHARE_TICKET_OPTIONS);
  useDarkStatusBar();

  const { providerSection } = useTopUpContext();
  const { setProviderSection } = useTopUpUpdaterContext();
  useEffect(() => () => setProviderSection(undefined), [setProviderSection]);

  const resolver = useYupValidationResolver<ShareValues>(getShareProofOfPaymentSchema(t));
  const {
    control,
    trigger,
    handleSubmit,
    formState: { isValid },
  } = useForm({ resolver, mode: 'onChange' });
  const { phone, email } = useWatch({ control });
  // The rules of each field depend on the other.
  useEffect(() => {
    if (phone !== undefined && email !== undefined) void trigger();
  }, [phone, email, trigger]);

  const { submit, isSubmitting } = useSubmit(({ phone, email }: ShareValues) => {
    keyboard.dismiss();
    if (providerSection) {
      void sendAppsFlyerEvent(AppsFlyerEventType.PS_SHARE_SERVICE_CHARGES_VOUCHER, { af_section: providerSection });
    }
    return shareProofOfPayment({ email, phone, transactionId }).then(
      () => leave(() => flow.pushToServiceAndChargesShareSuccess({ email, phone, transactionId, notification })),
      (error: unknown) => console.error('The proof of payment could not be sent:', String(error)),
    );
  });

  return (
    <SafeAreaScreen withTopOffset withoutBottomOffset={false} backgroundColor={COLORS.PRIMARY[600]}>
      <ViewAvoidingKeyboard>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          <Picture source={tolvekLogoWithName} contentFit="contain" style={styles.logo} />
          <View style={styles.card}>
            <TypographyLegacy.H3 role="heading" color={FontColor.PRIMARY800} alignment={FontAlignment.CENTER}>
              {texts.title}
            </TypographyLegacy.H3>
            <TypographyLegacy.Caption color={FontColor.SURFACE700} alignment={FontAlignment.CENTER}>
              {texts.subtitle}
            </TypographyLegacy.Caption>
            <View style={styles.fields}>
              <InputForm control={control} name="phone" label={texts.phoneLabel} clean={nationalNumber} />
              <InputForm control={control} name="email" label={texts.emailLabel} />
              {isError && (
                <TypographyLegacy.Caption role="alert" color={FontColor.DANGER} alignment={FontAlignment.CENTER}>
                  {texts.errorShare}
                </TypographyLegacy.Caption>
              )}
            </View>
            <Button.Primary
              title={texts.sendButton}
              disabled={!isValid || isError}
              isLoading={isSubmitting}
              onPress={() => void handleSubmit(submit)()}
            />
            <Button.Tertiary
              title={texts.omitButton}
              onPress={() => backToHome({ notification, refetch: transactionId })}
            />
          </View>
        </ScrollView>
      </ViewAvoidingKeyboard>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: gridUnits(2), padding: gridUnits(2) },
  logo: { height: gridUnits(3) },
  card: {
    flexGrow: 1,
    gap: gridUnits(1),
    padding: gridUnits(2),
    paddingTop: gridUnits(3),
    borderRadius: gridUnits(2),
    backgroundColor: COLORS.WHITE,
  },
  fields: { flexGrow: 1, marginTop: gridUnits(1) },
});
