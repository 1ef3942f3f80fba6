import { StyleSheet } from 'react-native';
import { terminalPicture } from '@/assets/terminal/pictures';
import { Button } from '@/components/buttons/Button';
import { Consent } from '@/components/terminal/Consent';
import { IllustratedPage } from '@/components/terminal/IllustratedPage';
import { RootFlowName } from '@/navigation/routes';
import { useContactManager, useNavigation } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useRegisterNoticePrivacy } from '@/state/terminal/operations';
import { useTranslation } from '@/texts/TranslationProvider';

/** The first step of a shop that is no card merchant yet. */
export function PrivacyConsent() {
  const { t } = useTranslation();
  const texts = t.chargeScreen;
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { registerNoticePrivacy } = useRegisterNoticePrivacy();
  const { contactManager } = useContactManager();
  const { handleGlobalError } = useHandleGlobalError();
  const { leave } = useLeaving();
  const [consents, setConsents, hasConsented] = useFreshState(false);

  const report = (error: unknown) => handleGlobalError({ error, screen: RootFlowName.CHARGE });
  const goOn = () => leave(currentFlow.pushToRegisterBusiness);
  const { submit, isSubmitting } = useSubmit(() =>
    registerNoticePrivacy().then(goOn, (failure: { status?: number }) =>
      // It was accepted before.
      failure.status === 409 ? goOn() : report(failure),
    ),
  );
  const openNotice = () => void contactManager.openPrivacyPolicy().catch(report);

  return (
    <IllustratedPage
      isInTab
      picture={terminalPicture}
      title={texts.complementYourProfile}
      text={texts.needPersonalAndBankInformation}
    >
      <Consent
        checked={consents}
        onToggle={() => setConsents((before) => !before)}
        text={texts.acceptThe}
        link={{ title: texts.advertisePrivacyPolicy, onPress: openNotice }}
        style={styles.consent}
      />
      <Button.Primary
        title={t.common.continue}
        disabled={!consents}
        isLoading={isSubmitting}
        onPress={() => hasConsented() && submit()}
      />
    </IllustratedPage>
  );
}

const styles = StyleSheet.create({ consent: { justifyContent: 'center' } });
