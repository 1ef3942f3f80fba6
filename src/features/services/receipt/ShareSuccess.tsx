/*
 * Confirms that a proof of payment was shared and names where it went. The wording comes from the
 * translations, while the destinations, the notification and the transaction id arrive as route
 * parameters. The button passes the last two on to the shared return to the home screen.
 */
import { StyleSheet, View } from 'react-native';
import { InfoScreenLayout } from '@/components/screens/InfoScreenLayout';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { PsRtaAnalyticsScreen, useScreenView } from '../analytics';
import { useBackToHome } from '../shared/useServicesFlow';

export function ServiceAndChargesShareSuccess() {
  const { title, subtitle, button } = useTranslation().t.serviceAndChargesShareSuccess;
  // Either destination may be missing: `filter(Boolean)` drops an undefined or empty one, so an
  // email with the phone '' gives a single line.
  const { email, phone, notification, transactionId } = useParams(Route.SERVICE_AND_CHARGES_SHARE_SUCCESS);
  // The hook runs while rendering, as hooks must; the function it returns runs on the press, with
  // the transaction id as `refetch`.
  const backToHome = useBackToHome();
  useScreenView(PsRtaAnalyticsScreen.SHARE_TICKET_SUCCESS);

  return (
    <InfoScreenLayout
      type="message"
      buttonProps={{ title: button, onPress: () => backToHome({ notification, refetch: transactionId }) }}
    >
      <View style={styles.texts}>
        <TypographyLegacy.H2 role="heading" color={FontColor.PRIMARY800} alignment={FontAlignment.CENTER}>
          {title}
        </TypographyLegacy.H2>
        <TypographyLegacy.Caption color={FontColor.SURFACE700} alignment={FontAlignment.CENTER}>
          {subtitle}
        </TypographyLegacy.Caption>
        {[email, phone].filter(Boolean).map((destination) => (
          <TypographyLegacy.ParagraphSemiBold key={destination} alignment={FontAlignment.CENTER}>
            {destination}
          </TypographyLegacy.ParagraphSemiBold>
        ))}
      </View>
    </InfoScreenLayout>
  );
}

const styles = StyleSheet.create({
  texts: { flexGrow: 1, justifyContent: 'center', gap: gridUnits(1), paddingBottom: gridUnits(2) },
});
