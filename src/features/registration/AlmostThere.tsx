/*
 * Prepares the user for the registration by naming the two things it will ask for: an
 * identification document and the address of the shop. It holds no state and checks nothing; the
 * user either goes on to the check of the zip code or leaves by the cancel action.
 */
import { NumeredStep } from '@/components/headers/NumeredStep';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { RegistrationFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { ActionPair } from '@/components/buttons/ActionPair';
import { FormScreen } from '@/components/screens/FormScreen';

/** What to have at hand for a registration. */
export function AlmostThere() {
  const { t } = useTranslation();
  const texts = t.almostThere;
  const { currentFlow } = useNavigation(RootFlowName.REGISTRATION);
  useSetScreenAnalytics(RegistrationFlowScreen.ALMOST_THERE);
  // The bar is transparent and the form below asks for a top offset, so the background of the
  // screen reaches up behind it.
  useStatusBarOnFocus(StatusBarStyle.DARK_CONTENT, COLORS.TRANSPARENT);

  // Both navigation functions are passed on uncalled and without their object, so they have to
  // work without relying on this. Both are resets and not pushes: the stack is replaced, and going
  // back does not return to this page.
  return (
    <FormScreen
      withTopOffset
      actions={
        <ActionPair
          title={t.common.continue}
          onPress={currentFlow.resetToZipCodeVerification}
          onCancel={currentFlow.resetToSeeYouSoon}
        />
      }
    >
      <TypographyLegacy.H2 role="heading">{texts.title}</TypographyLegacy.H2>
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>
        {texts.inOrderToStartUsingTolvek}
      </TypographyLegacy.Paragraph>
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>{texts.makeSureYouHave}</TypographyLegacy.Paragraph>
      <NumeredStep number={1} title={texts.identificationDocument} subtitle={texts.inePassportOrLicense} />
      <NumeredStep number={2} title={texts.yourShopAddress} />
    </FormScreen>
  );
}
