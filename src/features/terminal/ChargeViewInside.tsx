import { useEffect, useState } from 'react';
import { Loader } from '@/components/loading/Loader';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { useBackButtonHandler } from '@/components/screens/useBackButtonHandler';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { mapPragaStatusErrorCode } from '@/domain/sales/cardReader';
import { POS_TERMINAL_CHARGE_LIMITS_DEFAULT, type ChargeLimitsProps } from '@/domain/sales/chargeLimits';
import { RootFlowName } from '@/navigation/routes';
import { getCardReader } from '@/platform/cardReader/getCardReader';
import { useCrashlytics, useIsFocused } from '@/ports/accessors';
import { useAmountsContext } from '@/state/holders/amounts';
import { usePragaContext, useTPVStatusContext } from '@/state/holders/cardTerminal';
import { useOnce } from '@/state/hooks/useOnce';
import { useGetChargeLimits } from '@/state/sales';
import { startKit } from '@/state/terminal/kit';
import { useMerchantCheck } from '@/state/terminal/useMerchantCheck';
import { useSetScreenAnalytics } from '@/state/tracking';
import { SomethingWentWrong } from './charge/SomethingWentWrong';
import { Charge } from './pad/Charge';
import { limitViolation } from './pad/limitViolation';
import { PrivacyConsent } from './PrivacyConsent';

/** What analytics calls the tab. */
export const ChargeFlowScreen = { CHARGE: 'tpv_mainScreen' } as const;

/** The charge tab: the pad for a card merchant, and for any other shop the way to become one. */
export function ChargeViewInside(limits: ChargeLimitsProps) {
  useSetScreenAnalytics(ChargeFlowScreen.CHARGE);
  useBackButtonHandler({ disableBack: true });
  // The outcome of a charge leaves it dark.
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[500]);
  if (!getCardReader()) return <SomethingWentWrong isInTab errorCode={mapPragaStatusErrorCode.SDK_ERROR} />;
  return <WithReader {...limits} />;
}

function WithReader({ setChargeLimitsViolation, ...limitNotice }: ChargeLimitsProps) {
  const isFocused = useIsFocused();
  const { crashlytics } = useCrashlytics();
  const { pragaStatus } = usePragaContext();
  const terminalConnected = useTPVStatusContext().tpvStatus?.connected ?? false;
  const { checkMerchant } = useMerchantCheck();
  const [check, setCheck] = useState<'running' | 'done' | { error: unknown }>('running');

  function runCheck() {
    setCheck('running');
    checkMerchant().then(
      () => setCheck('done'),
      (error: unknown) => setCheck({ error }),
    );
  }
  useOnce(runCheck);

  useEffect(() => {
    if (!pragaStatus?.businessID) return;
    crashlytics.log('Initializing praga module...');
    void startKit(pragaStatus.businessID);
  }, [pragaStatus, crashlytics]);

  const [isRegistered, setRegistered] = useState(false);
  if (isFocused && isRegistered !== Boolean(pragaStatus?.registered)) setRegistered(!isRegistered);
  useLimitCheck(isRegistered && terminalConnected, setChargeLimitsViolation);

  if (check === 'running') return <Loader />;
  if (check !== 'done') return <ReadFailure error={check.error} screen={RootFlowName.CHARGE} onRetry={runCheck} />;
  return isRegistered ? <Charge terminalConnected={terminalConnected} {...limitNotice} /> : <PrivacyConsent />;
}

/** Judges the total from the moment that the shop could first charge it. */
function useLimitCheck(canCharge: boolean, setViolation: ChargeLimitsProps['setChargeLimitsViolation']) {
  const { posTerminalChargeLimits = POS_TERMINAL_CHARGE_LIMITS_DEFAULT } = useGetChargeLimits();
  const violation = limitViolation(useAmountsContext().totalAmount, posTerminalChargeLimits);
  const [isArmed, setArmed] = useState(false);
  if (canCharge && !isArmed) setArmed(true);
  useEffect(() => {
    if (isArmed) setViolation(violation);
  }, [isArmed, violation, setViolation]);
}
