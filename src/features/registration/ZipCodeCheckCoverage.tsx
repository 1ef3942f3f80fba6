import { check3DPng, clock3DPng } from '@/assets/illustrations/illustrations';
import { Button } from '@/components/buttons/Button';
import { ContactChannels } from '@/components/contact/ContactChannels';
import { FormScreen } from '@/components/screens/FormScreen';
import { RequestFailed, StatusScreen, type RequestFailedProps } from '@/components/screens/StatusScreen';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { COMPANY_SITE_URL } from '@/config/contact';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { RegistrationFlowScreen, RootFlowName } from '@/navigation/routes';
import { openAddress } from '@/platform/openAddress';
import { useNavigation, useParams } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useOnFocus } from '@/state/hooks/useOnFocus';
import { useSendOnShow } from '@/state/hooks/useSendOnShow';
import { useVerifyCoverage } from '@/state/session';
import { useSendBrazeEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';

const PICTURE = 160;
const NO_ADDRESS = { street: '', number: '', interiorNumber: '', colonyOrNeighborhood: '', city: '', state: '' };

/** Asks whether the zone is served, anew each time the screen is come back to. */
export function ZipCodeCheckCoverage() {
  const { zipCode = '' } = useParams(RegistrationFlowScreen.ZIP_CODE_CHECK_COVERAGE);
  const { currentFlow } = useNavigation(RootFlowName.REGISTRATION);
  const { handleGlobalError } = useHandleGlobalError();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { verifyCoverage, status, data: isCovered } = useVerifyCoverage();
  const { hasLeft } = useLeaving();

  useStatusBarOnFocus(StatusBarStyle.DARK_CONTENT, COLORS.SURFACE[100]);

  async function check() {
    try {
      const isCovered = await verifyCoverage(zipCode);
      sendBrazeEvent(BrazeEventType.FUNNEL_VALIDATION, { validationWithCoverage: isCovered });
    } catch (error) {
      if (!hasLeft()) handleGlobalError({ error, screen: RegistrationFlowScreen.ZIP_CODE_CHECK_COVERAGE });
    }
  }
  useOnFocus(check);

  if (status === 'error') {
    return (
      <CheckCoverageError
        onPressCancelButton={currentFlow.resetToZipCodeVerification}
        onPressRetryButton={() => void check()}
      />
    );
  }
  if (status !== 'success') return <Saving />;
  if (!isCovered) return <NotCovered />;
  return (
    <Success
      onPressButton={() => currentFlow.pushToYourClientIdVerification({ address: { ...NO_ADDRESS, zipCode } })}
    />
  );
}

function Saving() {
  const { missingABit, weAreCheckingYourCoverage } = useTranslation().t.checkCoverage;
  return (
    <StatusScreen isBusy picture={clock3DPng} size={PICTURE} title={missingABit} text={weAreCheckingYourCoverage} />
  );
}

function Success({ onPressButton }: { onPressButton: () => void }) {
  const { ready, youAreInsideCoverage, startRegister } = useTranslation().t.checkCoverage;
  return (
    <StatusScreen picture={check3DPng} size={PICTURE} title={ready} text={youAreInsideCoverage}>
      <Button.Primary title={startRegister} onPress={onPressButton} />
    </StatusScreen>
  );
}

const CheckCoverageError = (props: RequestFailedProps) => <RequestFailed size={PICTURE} {...props} />;

function NotCovered() {
  const { t } = useTranslation();
  useSendOnShow(EventType.REGISTER_OUT_OF_COVERAGE);

  return (
    <FormScreen
      withTopOffset
      actions={
        <Button.Tertiary title={t.checkCoverage.toKnowOurWebsite} onPress={() => openAddress(COMPANY_SITE_URL)} />
      }
    >
      <TypographyLegacy.H2 role="heading">{t.checkCoverage.weHaventArrived}</TypographyLegacy.H2>
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>
        {t.checkCoverage.weAreWorkingOnIt}
      </TypographyLegacy.Paragraph>
      <ContactChannels hideText />
    </FormScreen>
  );
}
