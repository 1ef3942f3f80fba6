import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { Loader } from '@/components/loading/Loader';
import { COLORS } from '@/components/tokens/colors';
import { PROPAGA_PAYMENT_URL } from '@/config/contact';
import { MY_CREDIT_PROPAGA_FLOW_SCREENS as Route } from '@/navigation/routes';
import { getPlatform } from '@/platform/getPlatform';
import { WebPage } from '@/platform/WebPage';
import { useParams } from '@/ports/accessors';
import { useHoldLinks } from '@/state/deepLinks/DeepLinksProvider';
import { useTranslation } from '@/texts/TranslationProvider';

/** The lender's own site. What is paid there shows when the credit is read again. */
export function MyCreditPropagaWebView() {
  const { t } = useTranslation();
  const { authenticationId } = useParams(Route.WEBVIEW);
  const [isLoading, setLoading] = useState(true);
  useHoldLinks();

  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      <ViewAvoidingKeyboard enabled={getPlatform().isAndroid}>
        <WebPage
          title={t.myCredit.propaga.paymentPage}
          uri={`${PROPAGA_PAYMENT_URL}/sign-in/validate-otp?authenticationId=${encodeURIComponent(authenticationId)}`}
          onLoadEnd={() => setLoading(false)}
        />
      </ViewAvoidingKeyboard>
      {isLoading && <Loader activityIndicatorProps={{ color: COLORS.PRIMARY[300] }} style={styles.over} />}
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  over: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
});
