import { useRef } from 'react';
import { ScrollView, StyleSheet, View, type TextInput } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { DismissKeyboard } from '@/components/layout/DismissKeyboard';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { TextField } from '@/components/textFields/TextField';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { withoutOuterBlanks } from '@/domain/text';
import { EventType } from '@/domain/tracking/analytics';
import { RootFlowName, SendReceiptFlowScreen } from '@/navigation/routes';
import { useClock, useNavigation, useParams } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useSendReceipt } from '@/state/sales';
import { useSendAnalyticsEvent, useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';

/** Milliseconds in which the keyboard makes its room. */
const KEYBOARD_WAIT = 100;

interface Receivers {
  phone: string;
  email: string;
}
/** In the order in which they get it. */
const named = ({ phone, email }: Receivers) => [phone, email].filter(Boolean);

export function ReceiptForm() {
  const texts = useTranslation().t.receiptForm;
  const { transactionId } = useParams(SendReceiptFlowScreen.RECEIPT_FORM);
  const { currentFlow, rootFlow } = useNavigation(RootFlowName.SEND_RECEIPT);
  const { sendReceipt } = useSendReceipt();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { handleGlobalError } = useHandleGlobalError();
  const { clock } = useClock();
  const { leave } = useLeaving();
  const [typed, setTyped, newest] = useFreshState<Receivers>({ phone: '', email: '' });
  /** A further try, after a failure, passes them by. */
  const served = useRef(new Set<string>());
  const scrolling = useRef<ScrollView>(null);
  const emailField = useRef<TextInput>(null);
  useSetScreenAnalytics(SendReceiptFlowScreen.RECEIPT_FORM);
  useStatusBarOnFocus(StatusBarStyle.DARK_CONTENT, COLORS.SURFACE[100]);

  async function sendToEach(receivers: Receivers) {
    void sendAnalyticsEvent(EventType.SENDS_RECEIPT);
    for (const receiver of named(receivers)) {
      if (served.current.has(receiver)) continue;
      await sendReceipt({ transactionId, receiver });
      served.current.add(receiver);
    }
  }
  const { submit, isSubmitting } = useSubmit((receivers: Receivers) =>
    sendToEach(receivers).then(
      () => leave(() => currentFlow.resetToReceiptSent(receivers)),
      (error: unknown) => handleGlobalError({ error, screen: SendReceiptFlowScreen.RECEIPT_FORM }),
    ),
  );
  function send() {
    const receivers = withoutOuterBlanks(newest());
    if (named(receivers).length > 0) submit(receivers);
  }

  return (
    <SafeAreaScreen withTopOffset withoutBottomOffset={false}>
      <ViewAvoidingKeyboard>
        <ScrollView ref={scrolling} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.scroll}>
          <DismissKeyboard>
            <View style={styles.page}>
              <View style={styles.questions}>
                <TypographyLegacy.H2 role="heading">{texts.title}</TypographyLegacy.H2>
                <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>
                  {texts.channelsExplanation}
                </TypographyLegacy.Paragraph>
                <TextField
                  label={texts.phoneLabel}
                  placeholder={texts.placeholders.phone}
                  value={typed.phone}
                  onChangeText={(phone) => setTyped((before) => ({ ...before, phone }))}
                  maskType="custom"
                  maskOptions={{ mask: '99 9999 9999' }}
                  keyboardType="number-pad"
                  autoComplete="tel"
                  returnKeyType="next"
                  submitBehavior="submit"
                  onSubmitEditing={() => emailField.current?.focus()}
                />
                <TextField.Email
                  ref={emailField}
                  label={texts.emailLabel}
                  placeholder={texts.placeholders.email}
                  value={typed.email}
                  onChangeText={(email) => setTyped((before) => ({ ...before, email }))}
                  keyboardType="email-address"
                  autoComplete="email"
                  autoCapitalize="none"
                  autoCorrect={false}
                  returnKeyType="send"
                  returnKeyLabel={texts.send}
                  onSubmitEditing={send}
                  onFocus={() => void clock.sleep(KEYBOARD_WAIT).then(() => scrolling.current?.scrollToEnd())}
                />
              </View>
              <Button.Primary
                title={texts.send}
                disabled={named(withoutOuterBlanks(typed)).length === 0}
                isLoading={isSubmitting}
                onPress={send}
              />
              <Button.Tertiary title={texts.dontSend} disabled={isSubmitting} onPress={rootFlow.resetToHome} />
            </View>
          </DismissKeyboard>
        </ScrollView>
      </ViewAvoidingKeyboard>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 1 },
  page: { flexGrow: 1, gap: gridUnits(1), padding: gridUnits(2), paddingTop: gridUnits(3) },
  questions: { flexGrow: 1, gap: gridUnits(2), marginBottom: gridUnits(1) },
});
