import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { codeOf } from '@/domain/errors';
import { isRefusal } from '@/domain/isRefusal';
import { mapPragaStatusErrorCode } from '@/domain/sales/cardReader';
import type { UserInformation } from '@/domain/session/UserInformation';
import { removeSpaces } from '@/domain/text';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { MyAccountFlowScreen, RootFlowName } from '@/navigation/routes';
import { getCardReader } from '@/platform/cardReader/getCardReader';
import { useNavigation } from '@/ports/accessors';
import { usePragaContext, useTPVStatusContext } from '@/state/holders/cardTerminal';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useOwnSession } from '@/state/hooks/useOwnSession';
import { useSubmit } from '@/state/hooks/useSubmit';
import { USER_INFORMATION_KEY, useUpdatePersonalInformation } from '@/state/session';
import { startKit } from '@/state/terminal/kit';
import { useRegisterBusiness, useUpdateClabeAccount } from '@/state/terminal/operations';
import { useMerchantCheck } from '@/state/terminal/useMerchantCheck';
import { useSendAnalyticsEvent, useSendBrazeEvent } from '@/state/tracking';
import { personalInformationBody, type InformationForm, type Mode } from './informationForm';
import { RegisterBusinessBody } from './RegisterBusinessBody';

/** The one request of each mode of the information form, and what follows it. */
export function useSaveInformation(mode: Mode, user: UserInformation, onSuccessRegisterBusiness?: () => void) {
  const queryClient = useQueryClient();
  const { currentFlow } = useNavigation(RootFlowName.MY_ACCOUNT);
  const { registerBusiness } = useRegisterBusiness();
  const { updateClabeAccount } = useUpdateClabeAccount();
  const { updatePersonalInformation } = useUpdatePersonalInformation();
  const { setPragaStatus } = usePragaContext();
  const { checkMerchant } = useMerchantCheck();
  const { tpvStatus } = useTPVStatusContext();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { report } = useOwnSession();
  const { leave, hasLeft } = useLeaving();
  const [failure, setFailure] = useState<{ code?: string }>();
  const showFailure = (error: unknown) => {
    // The form's own window would not be seen.
    if (hasLeft()) report(error);
    else setFailure({ code: codeOf(error) });
  };

  async function register({ values, checkRecipientResources }: InformationForm) {
    if (!getCardReader()) return setFailure({ code: mapPragaStatusErrorCode.SDK_ERROR });
    const { day, month, year } = values.birthDate;
    const body = RegisterBusinessBody(
      values.name,
      values.fatherLastName,
      values.motherLastName,
      `${day}/${month}/${year}`,
      values.clabeAccount,
      checkRecipientResources,
      tpvStatus,
      user,
    );
    return registerBusiness(body).then(({ businessId }) => {
      void startKit(businessId);
      setPragaStatus({ businessID: businessId, registered: true });
      void sendAnalyticsEvent(EventType.TPV_UPDATE_CLABE_SUCCESS);
      if (onSuccessRegisterBusiness) leave(onSuccessRegisterBusiness);
      void sendBrazeEvent(BrazeEventType.TPV_CLIENT);
    }, failToRegister);
  }

  function failToRegister(failure: unknown) {
    showFailure(failure);
    // An earlier try may have registered the shop, its answer lost.
    if (isRefusal(failure)) void checkMerchant({ onlyYes: true }).catch(console.log);
  }

  const replaceAccount = ({ values, checkRecipientResources }: InformationForm) =>
    updateClabeAccount({
      merchant: { bankAccount: { account: removeSpaces(values.clabeAccount) }, checkRecipientResources },
    }).then(
      () => {
        void sendAnalyticsEvent(EventType.TPV_UPDATE_CLABE_SUCCESS);
        leave(currentFlow.pushToSuccessRegisterInformation);
      },
      (error: unknown) => {
        showFailure(error);
        console.log('updateClabeAccount error', error);
      },
    );

  const updateProfile = ({ values }: InformationForm) =>
    updatePersonalInformation(personalInformationBody(values)).then(
      () => {
        leave(currentFlow.goToPreviousScreen);
        // A further edit must not start from the former record: it would bring the old e-mail back.
        void queryClient.resetQueries({ queryKey: USER_INFORMATION_KEY });
      },
      (error: unknown) => report(error, MyAccountFlowScreen.EDIT_PERSONAL_INFORMATION),
    );

  const { submit, isSubmitting } = useSubmit(
    { registration: register, bankAccount: replaceAccount, personalData: updateProfile }[mode],
  );
  return { save: submit, isSaving: isSubmitting, failure, closeFailure: () => setFailure(undefined) };
}
