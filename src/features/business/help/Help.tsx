/*
 * Shows the help page: ways to make contact, information with the sending of logs, and the version
 * at the foot. Each row is an `Item` whose action `Group` runs on a press. Failures go one of two
 * ways: those of the contact rows are reported as global errors, those of the documents and logs
 * are passed over.
 */
import { StyleSheet, View } from 'react-native';
import { SelectableListItemWithIcon } from '@/components/lists/SelectableListItem';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { Elevations } from '@/components/tokens/elevations';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { TablerIconName } from '@/components/tokens/TablerIcon';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { releaseChannel, releaseChannelIsStaging } from '@/config/releaseChannel';
import { settings } from '@/config/settings';
import { HomeFlowScreen, RootFlowName } from '@/navigation/routes';
import { mailLogFiles } from '@/platform/logger';
import { useContactManager, useEmailManager, useNavigation } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useGetUserInformation } from '@/state/session';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { ScrollingPage } from '../ScrollingPage';
import { logsMail } from './logsMail';

/**
 * The title is also the key of its row, so it must be unique within its group. What `open` returns
 * is thrown away, so an action that can reject has to catch that itself.
 */
type Item = [title: string, iconName: TablerIconName, open: () => unknown];

const Group = ({ caption, items }: { caption: string; items: Item[] }) => (
  <View style={styles.group}>
    <TypographyLegacy.Caption role="heading" color={FontColor.MEDIUM}>
      {caption}
    </TypographyLegacy.Caption>
    {items.map(([title, iconName, open]) => (
      <SelectableListItemWithIcon
        key={title}
        title={title}
        iconName={iconName}
        onPress={() => void open()}
        style={Elevations.level1}
      />
    ))}
  </View>
);

/**
 * Turns a rejection into a normal end, for actions whose failure is not shown to the user.
 */
const ignore = () => undefined;

export function Help() {
  const { t } = useTranslation();
  const { rootFlow } = useNavigation(RootFlowName.HOME);
  const { contactManager } = useContactManager();
  const { emailManager } = useEmailManager();
  const { userInformation } = useGetUserInformation();
  const { handleGlobalError } = useHandleGlobalError();
  useSetScreenAnalytics(HomeFlowScreen.HELP);
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[500]);

  // Names this screen as the place of the error, for the contact rows.
  const report = (error: unknown) => handleGlobalError({ error, screen: HomeFlowScreen.HELP });
  // Works before the user is known as well: `logsMail` then writes "No ID" in the subject. The
  // date is taken at the press, so each mail carries its own time.
  const sendLogs = () => {
    console.log('Sending email logs');
    return mailLogFiles(logsMail(userInformation, new Date())).catch(ignore);
  };
  // On a staging channel the foot has three lines: version, channel and commit. On others the
  // empty list leaves the version alone. The lines keep their order, which is why their index can
  // serve as key.
  const ofStaging = releaseChannelIsStaging(releaseChannel()) ? [releaseChannel(), settings.GITHUB_SHA] : [];

  return (
    <ScrollingPage gap={gridUnits(3)}>
      <Group
        caption={t.help.contact}
        items={[
          [t.help.callTo, 'brand-whatsapp', () => contactManager.openWhatsapp().catch(report)],
          [t.help.messenger, 'brand-messenger', () => contactManager.openMessenger().catch(report)],
          [t.help.email, 'mail', () => emailManager.openMailToTolvek().catch(report)],
        ]}
      />
      <Group
        caption={t.help.information}
        items={[
          [t.help.privacyPolicy, 'shield', () => contactManager.openPrivacyPolicy().catch(ignore)],
          [t.help.termsAndConditions, 'file-text', () => contactManager.openTermsConditions().catch(ignore)],
          [t.faqs.title, 'question-mark', rootFlow.pushToFaqsTolvek],
          [t.help.sendFileLogger, 'file-text', sendLogs],
        ]}
      />
      <View>
        {[t.help.tolvekVersion(settings.VERSION ?? ''), ...ofStaging].map((line, index) => (
          <TypographyLegacy.Caption key={index} color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
            {line}
          </TypographyLegacy.Caption>
        ))}
      </View>
    </ScrollingPage>
  );
}

const styles = StyleSheet.create({ group: { gap: gridUnits(1) } });
