import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Loader } from '@/components/loading/Loader';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontSize } from '@/components/typography/TypographyLegacy';
import { isNetworkError } from '@/domain/errors';
import { isRefusal } from '@/domain/isRefusal';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import { EventType } from '@/domain/tracking/analytics';
import { FinancesPropagaFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { useAnalytics, useKeyboard, useParams } from '@/ports/accessors';
import type { ExternalBottomSheetHandle } from '@/ports/components';
import { useHandleGlobalError } from '@/state/errorBus';
import { forgetCreditStanding, readCreditStandingAgain } from '@/state/financing';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useOnce } from '@/state/hooks/useOnce';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useGetAmountClient } from '@/state/propaga';
import { useShopkeeperRoleDependantFeatures } from '@/state/remoteConfiguration';
import { useGetUserInformation } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { CodeEntry } from '../shared/CodeEntry';
import { FormStep } from '../shared/FormStep';
import { TextLink } from '../shared/TextLink';
import { usePropagaVerificationOtp, useValidateCodeOtp } from './operations';
import { PropagaInformationModal } from './PropagaInformationModal';
import { lookUpEvent, usePropagaPage } from './tracking';

export function PropagaCodeForm({ setCanBack }: { setCanBack: (canBack: boolean) => void }) {
  const { t } = useTranslation();
  const { body, propagaCreditData } = useParams(Route.CODE_FORM);
  const { propagaUserId = '', creditLimitAvailable } = propagaCreditData;
  const { currentFlow, recordClick } = usePropagaPage(Route.CODE_FORM);
  const { creditStatus } = useShopkeeperRoleDependantFeatures(RootFlowName.MARKETPLACE);
  const { verificationOtpPropaga } = usePropagaVerificationOtp();
  const { validateCodeOtp } = useValidateCodeOtp();
  const { handleGlobalError } = useHandleGlobalError();
  const { analytics } = useAnalytics();
  const { keyboard } = useKeyboard();
  const { hasLeft } = useLeaving();
  const queryClient = useQueryClient();
  const sheet = useRef<ExternalBottomSheetHandle>(null);
  const [verificationId, setVerificationId] = useState('');
  /** The answer to a code was lost. */
  const mayBeGiven = useRef(false);
  const { userInformation } = useGetUserInformation();
  const { refetch: readStanding } = useGetAmountClient(userInformation?.shopNetsuiteId ?? '', { enabled: false });

  const { submit: applyVerificationOtpPropaga, isSubmitting: isRequesting } = useSubmit(() =>
    verificationOtpPropaga({ body, propagaUserId }).then(
      (answer) => answer?.verificationId && setVerificationId(answer.verificationId),
      (error: Error) => {
        if (hasLeft()) return;
        if (isNetworkError(error)) handleGlobalError({ error, screen: Route.CODE_FORM });
        else showAlert(error.message);
      },
    ),
  );
  useOnce(applyVerificationOtpPropaga);

  function resendCode() {
    recordClick(EventType.CLICK_PROPAGA_RESEND_OTP);
    applyVerificationOtpPropaga();
  }

  const hasCredit = async () => (await readStanding({ throwOnError: true })).data?.status === 'approved';

  async function continueSuccessScreen(code: string) {
    const isGiven = await validateCodeOtp({ propagaUserId, verificationId, body: { code } }).then(
      (answer) => Boolean(answer?.verificationId && answer.verificationStatus),
      async (error: unknown) => {
        // The lender refuses a code that it has already taken.
        if (mayBeGiven.current && isRefusal(error) && (await hasCredit())) return true;
        if (mayHaveBeenDone(error)) {
          mayBeGiven.current = true;
          // What was given meanwhile must not go on being offered.
          readCreditStandingAgain(queryClient);
        }
        throw error;
      },
    );
    if (!isGiven) return;
    // A link may have closed the application meanwhile; the credit has been given all the same.
    if (hasLeft()) forgetCreditStanding(queryClient);
    else currentFlow.pushToApprovedCredit({ creditLimitAvailable, analyticsEvent: EventType.PROPAGA_CONGRATS });
  }

  function tellOfLender() {
    keyboard.dismiss();
    sheet.current?.present();
    void analytics.setCurrentScreen(Route.LENDER_INFO);
  }

  const group = creditStatus?.userSegmentation?.assignedSegmentation === 'A' ? 'A' : 'B';
  return (
    <FormStep stepper={{ index: 2, withCounter: true }} title={t.finances.validateCode.enterCode}>
      <CodeEntry
        screen={Route.CODE_FORM}
        check={continueSuccessScreen}
        onRefused={() => void analytics.logEvent(EventType.PROPAGA_OTP_ERROR)}
        setCanBack={setCanBack}
        channel="WhatsApp"
        onResendCode={resendCode}
        isRequesting={isRequesting}
        disabled={!verificationId}
      />
      {creditStatus ? (
        <TextLink size={FontSize.SM} onPress={tellOfLender} style={styles.lender}>
          {t.finances.home.whatIsPropaga}
        </TextLink>
      ) : (
        <Loader activityIndicatorProps={{ color: COLORS.PRIMARY[400] }} style={styles.lender} />
      )}
      <PropagaInformationModal
        refBottomSheet={sheet}
        handleModal={() => sheet.current?.forceClose()}
        onPressPrimary={() => recordClick(lookUpEvent[group])}
      />
    </FormStep>
  );
}

const styles = StyleSheet.create({ lender: { alignSelf: 'center', marginVertical: gridUnits(2) } });
