/*
 * Shows a success picture with two lines of text, waits three seconds and then leads to the check
 * of the zip code. Gaining focus starts the wait, and the navigation runs through leave once it is
 * over.
 */
import { StyleSheet } from 'react-native';
import { check3DPng } from '@/assets/illustrations/illustrations';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { Picture } from '@/components/pictures/Picture';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { RegistrationFlowScreen, RootFlowName } from '@/navigation/routes';
import { useClock, useNavigation } from '@/ports/accessors';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useOnFocus } from '@/state/hooks/useOnFocus';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';

/** Milliseconds. */
const READING_TIME = 3000;

/** Confirms a new account and moves on by itself; also for whoever comes back to it, since it has no button. */
export function AccountCreated() {
  const { title, weHaveCreatedYourAccount } = useTranslation().t.accountCreated;
  const { currentFlow } = useNavigation(RootFlowName.REGISTRATION);
  // The wait goes through this port and not through setTimeout, so whoever supplies the clock
  // controls the time.
  const { clock } = useClock();
  const { leave } = useLeaving();
  useSetScreenAnalytics(RegistrationFlowScreen.ACCOUNT_CREATED);

  // Starts a new wait on focus, which is what moves a returning user on again. The sleep is not
  // cancelled when the screen loses focus, so the navigation must go through leave and not be
  // called directly.
  useOnFocus(() => clock.sleep(READING_TIME).then(() => leave(currentFlow.resetToZipCodeVerification)));

  return (
    <SafeAreaScreen withTopOffset style={styles.screen}>
      <Picture source={check3DPng} style={styles.picture} />
      <TypographyLegacy.H1 role="heading" alignment={FontAlignment.CENTER}>
        {title}
      </TypographyLegacy.H1>
      <TypographyLegacy.Headline color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
        {weHaveCreatedYourAccount}
      </TypographyLegacy.Headline>
    </SafeAreaScreen>
  );
}

/**
 * The picture has a fixed size of 160 by 160 and does not scale with the window.
 */
const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', gap: gridUnits(1), padding: gridUnits(2) },
  picture: { width: 160, height: 160, marginBottom: gridUnits(2) },
});
