/*
 * Saves the new shop as soon as the screen opens and shows the wait, the success or the failure,
 * as the status of the save tells. After a success the client number is cleared, tracking is
 * started without being awaited, and the flow is reset to the next screen. After a failure the
 * error goes to the global handler and the person can retry or go back to the zip code. First try
 * and retry run through the same `submit`, so both take the same path.
 */
import { check3DPng, clock3DPng } from '@/assets/illustrations/illustrations';
import { Button } from '@/components/buttons/Button';
import { RequestFailed, StatusScreen, type RequestFailedProps } from '@/components/screens/StatusScreen';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { EventType } from '@/domain/tracking/analytics';
import { AppsFlyerEventType, AppsFlyerRegistrationMethod } from '@/domain/tracking/attribution';
import { BrazeCustomAttributeType, BrazeEventType } from '@/domain/tracking/engagement';
import { RegistrationFlowScreen, RootFlowName } from '@/navigation/routes';
import type { NewShopParams } from '@/navigation/signInParams';
import { useDateService, useNavigation, useParams } from '@/ports/accessors';
import { useSaveCompanyRepository } from '@/state/company';
import { useHandleGlobalError } from '@/state/errorBus';
import { useNetsuiteIdContext } from '@/state/holders/netsuiteId';
import { useOnce } from '@/state/hooks/useOnce';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useGetUserInformation } from '@/state/session';
import {
  useChangeBrazeUser,
  useSendAnalyticsEvent,
  useSendAppsFlyerEventEvent,
  useSendBrazeEvent,
  useSetBrazeCustomAttribute,
} from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';

/**
 * Shared by the three states, so that the picture keeps its size when one replaces another.
 */
const PICTURE = 184;

/** Creates the shop from what was asked before. */
export function CreatingShop() {
  const { address, nameShop, businessCategory, location } = useParams(RegistrationFlowScreen.CREATING_SHOP);
  const { currentFlow } = useNavigation(RootFlowName.REGISTRATION);
  const { handleGlobalError } = useHandleGlobalError();
  const { saveCompany, status } = useSaveCompanyRepository();
  // Idle counts as saving because the first render comes before the save has begun. Without it
  // that render would fall through to the last return and show the error screen for a moment.
  const isSaving = status === 'idle' || status === 'pending';
  const { netsuiteId, clearId } = useNetsuiteIdContext();
  const sendRegistered = useSendRegistered();
  useStatusBarOnFocus(StatusBarStyle.DARK_CONTENT, COLORS.SURFACE[100]);

  async function register() {
    try {
      // The one name that was asked for serves as both the full name and the shop name.
      await saveCompany({
        address,
        businessCategory,
        fullName: nameShop,
        position: location,
        shopName: nameShop,
        netsuiteExternalId: netsuiteId,
      });
    } catch (error) {
      handleGlobalError({ error, screen: RegistrationFlowScreen.CREATING_SHOP });
      // Stops before the number is cleared, so that a retry still sends the same `netsuiteId`.
      return;
    }
    clearId();
    // Not awaited: the tracking reads the user from the server first, and a slow answer must not
    // hold the person on this screen.
    void sendRegistered({ nameShop, businessCategory });
    currentFlow.resetToAllSet();
  }
  const { submit, isUnderWay } = useSubmit(register);
  useOnce(submit);
  // Whoever went back now would not see how it ends.
  useHoldOnBack(isUnderWay);

  if (isSaving) return <LoadingCreatingShop />;
  if (status === 'success') return <AllDone />;
  return <CreatingShopError onPressCancelButton={currentFlow.resetToZipCodeVerification} onPressRetryButton={submit} />;
}

function LoadingCreatingShop() {
  const { saving, weAreCreatingYourAccount } = useTranslation().t.yourShopAddress;
  return <StatusScreen isBusy picture={clock3DPng} size={PICTURE} title={saving} text={weAreCreatingYourAccount} />;
}

function AllDone() {
  const { youHaveGotIt, youHaveCompletedTheRegister, letsBegin } = useTranslation().t.yourShopAddress;
  const { rootFlow } = useNavigation(RootFlowName.REGISTRATION);
  return (
    <StatusScreen picture={check3DPng} size={PICTURE} title={youHaveGotIt} text={youHaveCompletedTheRegister}>
      <Button.Primary title={letsBegin} onPress={rootFlow.resetToHome} />
    </StatusScreen>
  );
}

const CreatingShopError = (props: RequestFailedProps) => <RequestFailed size={PICTURE} {...props} />;

/** Tells analytics, attribution and engagement of a new shop. */
function useSendRegistered() {
  const { dateService } = useDateService();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendAppsFlyerEvent } = useSendAppsFlyerEventEvent();
  // The query is disabled, so this hook reads nothing by itself; the user is fetched only when
  // `refetch` is called after the save.
  const { refetch } = useGetUserInformation({ enabled: false });
  const { changeBrazeUser } = useChangeBrazeUser();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { setBrazeCustomAttribute } = useSetBrazeCustomAttribute();

  // The order matters. The first two events need no user and go out at once; the engagement event
  // waits until the user is read, so that the profile can be switched before it.
  return async ({ nameShop, businessCategory }: Pick<NewShopParams, 'nameShop' | 'businessCategory'>) => {
    void sendAnalyticsEvent(EventType.REGISTER_CONGRATS);
    void sendAppsFlyerEvent(AppsFlyerEventType.COMPLETE_REGISTRATION, {
      af_registration_method: AppsFlyerRegistrationMethod.EMAIL,
    });

    // Taken before the wait below, so that an answer arriving after midnight does not move the
    // registration to the next day.
    const registerCompletitionDate = dateService.today();
    // With `cancelRefetch: false` a read that is already running is joined rather than cancelled
    // and started again. By default a failed read does not throw here but may leave `data`
    // undefined, which the next line allows for.
    const { data: user } = await refetch({ cancelRefetch: false });
    const clientNumber = user?.shopNetsuiteId;
    if (clientNumber) changeBrazeUser({ user_id: clientNumber });
    // Sent even without a client number, unlike the attributes below, so the completed
    // registration is counted in either case.
    sendBrazeEvent(BrazeEventType.FUNNEL_REGISTER_COMPLETE, { registerCompletitionDate });
    // Else they would be written to the profile of the shop that was signed in before.
    if (!clientNumber) return;
    setBrazeCustomAttribute(BrazeCustomAttributeType.BUSINESS_LINE, businessCategory);
    setBrazeCustomAttribute(BrazeCustomAttributeType.STORE_NAME, nameShop);
  };
}
