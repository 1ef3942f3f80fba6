import { useEffect, useState } from 'react';
import {
  ChargeBoundaryViolation,
  parseNumberToMarketplaceQuantity,
  POS_TERMINAL_CHARGE_LIMITS_DEFAULT,
} from '@/domain/sales/chargeLimits';
import { UserInformation } from '@/domain/session/UserInformation';
import { BrazeCustomAttributeType } from '@/domain/tracking/engagement';
import { RootFlowName } from '@/navigation/routes';
import { requestBasicPragaPermissions } from '@/platform/cardReader/requestBasicPragaPermissions';
import { useNavigation } from '@/ports/accessors';
import { useDeepLinksApp } from '@/state/deepLinks/DeepLinksProvider';
import { useHandleGlobalError, useReportFailure } from '@/state/errorBus';
import { useTapBottonBar } from '@/state/holders/tabBottonBar';
import { useOnFocus } from '@/state/hooks/useOnFocus';
import { ofLaunch } from '@/state/operations';
import { useFetchMenuOptions } from '@/state/remoteConfiguration';
import { useGetChargeLimits } from '@/state/sales';
import { useGetUserInformation, useUserLocationId } from '@/state/session';
import {
  useChangeBrazeUser,
  useSetBrazeCustomAttribute,
  useSetBrazeUserCity,
  useSetBrazeUserPhoneNumber,
} from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';

/** Links open over the tabs that were shown last: the flows of tabs that a reset has removed lead nowhere. */
function useLinksOverTabs() {
  const flows = useNavigation(RootFlowName.MARKETPLACE);
  const { setNavigator } = useDeepLinksApp();
  useOnFocus(() => setNavigator(flows));
}

function useEngagementUser() {
  const { changeBrazeUser } = useChangeBrazeUser();
  const { setBrazeUserPhoneNumber } = useSetBrazeUserPhoneNumber();
  const { setBrazeUserCity } = useSetBrazeUserCity();
  const { setBrazeCustomAttribute } = useSetBrazeCustomAttribute();
  const { userInformation } = useGetUserInformation(ofLaunch);
  const { userLocationId } = useUserLocationId();
  useEffect(() => {
    // Without a number to change to, what follows would be written to the profile of the shop before.
    if (!userInformation?.shopNetsuiteId) return;
    changeBrazeUser({ user_id: userInformation.shopNetsuiteId });
    setBrazeUserPhoneNumber(userInformation.phoneNumber);
    setBrazeUserCity(UserInformation.getShopCity(userInformation) ?? '');
  }, [userInformation, changeBrazeUser, setBrazeUserPhoneNumber, setBrazeUserCity]);
  // By itself: the user is known since the launch, the location only a moment after the tabs show.
  useEffect(() => {
    if (userInformation?.shopNetsuiteId && userLocationId)
      setBrazeCustomAttribute(BrazeCustomAttributeType.OPL_ZONE, userLocationId);
  }, [userInformation, userLocationId, setBrazeCustomAttribute]);
}

/** Sets the signed-in home up, and holds what the tabs share. */
export function useHomeTabScreenTabsViewModel() {
  const { t } = useTranslation();
  const { handleGlobalError } = useHandleGlobalError();
  const { isScreenWithTabBottonBar } = useTapBottonBar();

  useLinksOverTabs();
  useEngagementUser();
  const { menuOptions, error } = useFetchMenuOptions({ refetchOnMount: false });
  useReportFailure(error);
  useEffect(() => {
    requestBasicPragaPermissions().catch((failure: unknown) =>
      handleGlobalError({ error: failure, screen: RootFlowName.HOME }),
    );
  }, [handleGlobalError]);

  const { minimum, maximum } = useGetChargeLimits().posTerminalChargeLimits ?? POS_TERMINAL_CHARGE_LIMITS_DEFAULT;
  const [violation, setViolation] = useState<ChargeBoundaryViolation | null>(null);
  const [isNoticeVisible, setIsNoticeVisible] = useState(false);
  const hideNotice = () => setIsNoticeVisible(false);

  return {
    shouldShowCharge: menuOptions?.charge === true,
    shouldShowServiceAndCharge: menuOptions?.pay === true,
    isTabBarEnabled: isScreenWithTabBottonBar,
    showLimitLowerMinAmount: isNoticeVisible && violation === ChargeBoundaryViolation.LOWER_THAN_MINIMUM,
    showLimitHigherMinAmount: isNoticeVisible && violation === ChargeBoundaryViolation.HIGHER_THAN_MAXIMUM,
    minAmountAlertDescription: t.chargeScreen.minimumAmountAlertDescription(parseNumberToMarketplaceQuantity(minimum)),
    maxAmountAlertDescription: t.chargeScreen.maximumAmountAlertDescription(parseNumberToMarketplaceQuantity(maximum)),
    chargeLimitsViolation: violation,
    setChargeLimitsViolation: setViolation,
    setIsChargeLimitsViolationNotificationVisible: setIsNoticeVisible,
    minAmountAlertButtonHandler: hideNotice,
    maxAmountAlertButtonHandler: hideNotice,
  };
}
