/*
 * Confirms that a receipt went out, with an animation played once, a heading and a line naming
 * where it was sent. The phone and the email come from the route's parameters and together pick
 * one of three sentences, or none when both are missing. The screen also reports itself to
 * analytics, and its button hands over to the root flow's reset to home.
 */
import { StyleSheet, View } from 'react-native';
import { sentAnimation } from '@/assets/animations/sent';
import { Button } from '@/components/buttons/Button';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { EventType } from '@/domain/tracking/analytics';
import { RootFlowName, SendReceiptFlowScreen } from '@/navigation/routes';
import { useAnimationComponent, useNavigation, useParams } from '@/ports/accessors';
import { useSendOnShow } from '@/state/hooks/useSendOnShow';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';

export function ReceiptSent() {
  const { t } = useTranslation();
  const { phone, email } = useParams(SendReceiptFlowScreen.RECEIPT_SENT);
  const { rootFlow } = useNavigation(RootFlowName.SEND_RECEIPT);
  const { Animation } = useAnimationComponent();
  useSetScreenAnalytics(SendReceiptFlowScreen.RECEIPT_SENT);
  useSendOnShow(EventType.TPV_RECIPT_SENT);

  const texts = t.receiptSent;
  // Without a phone, `email &&` gives the email sentence, or the empty or undefined email itself.
  const toOne = phone ? texts.anSmsHasBeenSentTo(phone) : email && texts.anEmailHasBeenSentTo(email);
  // With both phone and email the SMS sentence in toOne is dropped. With neither, line is falsy
  // and the `!!` below makes it false, so that an empty string is not put straight into the View,
  // which takes text only inside a text component.
  const line = phone && email ? texts.anEmailAndSmsHasBeenSentTo(email, phone) : toOne;

  return (
    <SafeAreaScreen withTopOffset withoutBottomOffset={false} style={styles.screen}>
      <View style={styles.middle}>
        <Animation source={sentAnimation} loop={false} style={styles.animation} />
        <TypographyLegacy.H2 role="heading">{texts.sent}</TypographyLegacy.H2>
        {!!line && (
          <TypographyLegacy.Paragraph color={FontColor.MEDIUM} alignment={FontAlignment.CENTER} style={styles.line}>
            {line}
          </TypographyLegacy.Paragraph>
        )}
      </View>
      <Button.Primary title={t.common.finish} onPress={rootFlow.resetToHome} />
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  screen: { padding: gridUnits(2) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: gridUnits(2) },
  animation: { width: gridUnits(20), height: gridUnits(20) },
  line: { alignSelf: 'stretch' },
});
