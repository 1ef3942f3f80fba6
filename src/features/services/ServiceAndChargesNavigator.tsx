import { PortalHost } from '@gorhom/portal';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/loading/Loader';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useIsFocused } from '@/ports/accessors';
import { useTapBottonBar } from '@/state/holders/tabBottonBar';
import { useGetServicePaymentFlow } from '@/state/servicePayment';
import { firstRoute, isActivated } from './firstRoute';
import { ServicesStack } from './ServicesStack';
import { TopUpContextProvider } from './topUp/TopUpContext';

/**
 * The services, in their tab or over the home. The reads of `readAgain` take the stack down and build it anew; any other
 * read of the account's state, such as the one when the connection returns, leaves it standing.
 */
export function ServiceAndChargesNavigator() {
  const { servicePaymentFlow, isSuccess, refetch } = useGetServicePaymentFlow();
  const dueStart = isSuccess ? firstRoute({ data: servicePaymentFlow }) : undefined;
  // An account that was active sells while its state is read.
  const [start, setStart] = useState(() => (isActivated(servicePaymentFlow) ? dueStart : undefined));
  const isHoldingMoney = useRef(false);
  const { setCurrentScreen, isScreenWithTabBottonBar: isAtHome } = useTapBottonBar();

  const readAgain = () => {
    setStart(undefined);
    // A silent read lasts a minute, and the tabs are the only way out.
    setCurrentScreen(undefined);
    void refetch({ cancelRefetch: false }).then((read) => setStart(firstRoute(read)));
  };

  const isFocused = useIsFocused();
  const hasRead = useRef(Boolean(start));
  const readIfDue = useEffectEvent(() => {
    const showsError = start === Route.SERVICE_AND_CHARGES_MAIN_ERROR && !isSuccess;
    const isDue = showsError || !isActivated(servicePaymentFlow);
    if (hasRead.current && (!isFocused || !isDue || isHoldingMoney.current)) return;
    hasRead.current = true;
    readAgain();
  });
  useEffect(() => readIfDue(), [isFocused]);

  /** An unreadable state closes the home, but nothing that was begun there. */
  const giveUp = useEffectEvent(() => isAtHome && setStart(Route.SERVICE_AND_CHARGES_MAIN_ERROR));
  const readBeside = useEffectEvent(() => {
    if (start) void refetch({ cancelRefetch: false }).then(({ isError }) => isError && giveUp());
  });
  useEffect(() => readBeside(), []);

  if (!start) return <Loader />;
  return (
    <View key={start} style={styles.full}>
      <TopUpContextProvider>
        <ServicesStack
          start={start}
          dueStart={dueStart}
          tosUrls={servicePaymentFlow?.tosUrls}
          onReadAgain={readAgain}
          onHoldingMoney={(isHolding) => {
            isHoldingMoney.current = isHolding;
          }}
        />
      </TopUpContextProvider>
      <PortalHost name="carousel" />
    </View>
  );
}

const styles = StyleSheet.create({ full: { flex: 1 } });
