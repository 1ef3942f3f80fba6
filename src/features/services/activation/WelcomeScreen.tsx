import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { newServiceFooterPNG, newServicePNG, winMorePNG } from '@/assets/services/pictures';
import { Button } from '@/components/buttons/Button';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { ServicePaymentFlow } from '@/domain/services/account';
import { AppsFlyerEventType } from '@/domain/tracking/attribution';
import { openAddress } from '@/platform/openAddress';
import { useSendAppsFlyerEventEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { PsRtaAnalyticsScreen, useScreenView } from '../analytics';
import { useDarkStatusBar } from '../shared/useDarkStatusBar';
import { useServicesFlow } from '../shared/useServicesFlow';

const white = { color: FontColor.WHITE, alignment: FontAlignment.CENTER };

const LegalLink = ({ title, address }: { title: string; address?: string }) => (
  <Text role="link" onPress={() => openAddress(address)} style={styles.link}>
    {title}
  </Text>
);

export function ServiceAndChargesWelcomeScreen({ tosUrls }: Pick<ServicePaymentFlow, 'tosUrls'>) {
  const { receivePaymentsComission, terms, buttonText } = useTranslation().t.serviceAndChargesWelcomeScreen;
  const flow = useServicesFlow();
  const { sendAppsFlyerEvent } = useSendAppsFlyerEventEvent();
  useScreenView(PsRtaAnalyticsScreen.ONBOARDING_WELCOME);
  useDarkStatusBar();

  const activate = () => {
    void sendAppsFlyerEvent(AppsFlyerEventType.PS_RT_ACTIVATE_SERVICE, {});
    flow.pushToServiceAndChargesOnboardingActivateServiceForm();
  };

  return (
    <SafeAreaScreen backgroundColor={COLORS.PRIMARY[600]} withoutBottomOffset={false}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.pictures}>
          <Picture source={winMorePNG} contentFit="contain" style={styles.gain} />
          <Picture source={newServicePNG} contentFit="contain" style={styles.services} />
        </View>
        <View style={styles.card}>
          <Picture source={newServiceFooterPNG} style={StyleSheet.absoluteFill} />
          <TypographyLegacy.H3 role="heading" {...white}>
            {receivePaymentsComission.title}
          </TypographyLegacy.H3>
          <TypographyLegacy.Paragraph {...white}>{receivePaymentsComission.description}</TypographyLegacy.Paragraph>
        </View>
        <TypographyLegacy.Caption {...white}>
          {terms.start}
          <LegalLink title={terms.privacyLink} address={tosUrls?.privacyPolicyUrl} />
          {terms.and}
          <LegalLink title={terms.termsLink} address={tosUrls?.termsAndConditionsUrl} />
        </TypographyLegacy.Caption>
        <Button.Primary title={buttonText} onPress={activate} />
      </ScrollView>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: gridUnits(2), padding: gridUnits(2) },
  pictures: { flexGrow: 1, justifyContent: 'center', gap: gridUnits(2) },
  gain: { flexGrow: 1, minHeight: gridUnits(5), maxHeight: 72 },
  services: { flexGrow: 3, minHeight: gridUnits(16), maxHeight: 260 },
  card: { gap: gridUnits(0.5), padding: gridUnits(2), borderRadius: gridUnits(2), overflow: 'hidden' },
  link: { textDecorationLine: 'underline' },
});
