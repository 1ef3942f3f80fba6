import { OtherChannelButton } from '@/components/phoneCheck/sendButtons';
import type { ValidationType } from '@/domain/session/accessCode';
import { FinancesGiroFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useKeyboard, useNavigation, useParams } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useTranslation } from '@/texts/TranslationProvider';
import { CodeEntry } from '../shared/CodeEntry';
import { GiroPage } from './GiroStep';
import { useGiroOtpRequest, useGiroOtpVerify } from './operations';

export function GiroValidateAccessCode({ setCanBack }: { setCanBack: (canBack: boolean) => void }) {
  const { t } = useTranslation();
  const { phoneNumber, validationType } = useParams(Route.FORM_CODE);
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_GIRO);
  const { postGiroOtpRequest } = useGiroOtpRequest();
  const { postGiroOtpVerify } = useGiroOtpVerify();
  const { handleGlobalError } = useHandleGlobalError();
  const { keyboard } = useKeyboard();
  const { hasLeft } = useLeaving();
  const isAddressed = Boolean(phoneNumber && validationType);

  const { submit: requestCode, isSubmitting } = useSubmit(async (notificationChannel: ValidationType) => {
    if (!isAddressed) return;
    await postGiroOtpRequest({ phoneNumber, notificationChannel }).catch((error: unknown) =>
      handleGlobalError({ error, screen: Route.FORM_CODE }),
    );
  });

  /** The check names the first channel, also for a code that came by the other. */
  async function check(otp: string) {
    if (!isAddressed) return;
    const answer = await postGiroOtpVerify({ phoneNumber, otp, notificationChannel: validationType });
    if (!answer?.message || hasLeft()) return;
    keyboard.dismiss();
    currentFlow.pushToFinancesConfirmMail();
  }

  return (
    <GiroPage title={t.finances.validateCode.enterCode}>
      <CodeEntry
        screen={Route.FORM_CODE}
        check={check}
        setCanBack={setCanBack}
        channel={validationType}
        onResendCode={() => requestCode(validationType)}
        isRequesting={isSubmitting}
      />
      <OtherChannelButton validationType={validationType} onPress={requestCode} />
    </GiroPage>
  );
}
