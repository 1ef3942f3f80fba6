import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { ContactChannels } from '@/components/contact/ContactChannels';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { TOLVEK_CONTACT_PHONE } from '@/config/contact';
import { RegistrationFlowScreen, RootFlowName } from '@/navigation/routes';
import { useContactManager, useNavigation } from '@/ports/accessors';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { FormScreen } from '@/components/screens/FormScreen';
import { useStartAgain } from './useStartAgain';

/** Where a cancelled registration ends, with the ways to get help and to go on after all. */
export function SeeYouSoon() {
  const { t } = useTranslation();
  const texts = t.seeYouSoon;
  const { currentFlow } = useNavigation(RootFlowName.REGISTRATION);
  const { contactManager } = useContactManager();
  const { handleStartAgain } = useStartAgain();
  useSetScreenAnalytics(RegistrationFlowScreen.SEE_YOU_SOON);

  return (
    <FormScreen
      withTopOffset
      actions={
        <View>
          <Button.Tertiary title={t.common.resume} onPress={currentFlow.resetToZipCodeVerification} />
          <Button.Tertiary title={t.common.startAgain} onPress={handleStartAgain} />
        </View>
      }
    >
      <TypographyLegacy.H2 role="heading">{texts.title}</TypographyLegacy.H2>
      <Paragraph>{texts.weHopeToSeeYouSoon}</Paragraph>
      <View>
        <Paragraph>{texts.ifYouNeedHelp.trimEnd()}</Paragraph>
        <View style={styles.line}>
          <Link onPress={() => void contactManager.openPhone().catch(() => undefined)}>{TOLVEK_CONTACT_PHONE}</Link>
          <Paragraph>{texts.weWillSolve}</Paragraph>
        </View>
        <Paragraph>{texts.anyProblem}</Paragraph>
      </View>
      <ContactChannels />
    </FormScreen>
  );
}

const Paragraph = ({ children }: { children: string }) => (
  <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>{children}</TypographyLegacy.Paragraph>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row', flexWrap: 'wrap' } });
