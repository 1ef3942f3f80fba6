import { PortalHost } from '@gorhom/portal';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/loading/Loader';
import { useIsFocused } from '@/ports/accessors';
import { useTapBottonBar } from '@/state/holders/tabBottonBar';
import { useGetServicePaymentFlow } from '@/state/servicePayment';
import { firstRoute, isActivated, nextStart, type Standing } from './firstRoute';
import { ServicesStack } from './ServicesStack';
import { TopUpContextProvider } from './topUp/TopUpContext';

/**
 * The services, in their tab or over the home. Reading the account's state anew takes the stack down; any other read of
 * it, such as the one when the connection returns, leaves it standing.
 */
export function ServiceAndChargesNavigator() {
  const { servicePaymentFlow, isSuccess, isFetchedAfterMount, refetch } = useGetServicePaymentFlow();
  const { setCurrentScreen, isScreenWithTabBottonBar } = useTapBottonBar();
  const [isHoldingMoney, setIsHoldingMoney] = useState(false);
  const dueStart = isSuccess ? firstRoute({ data: servicePaymentFlow }) : undefined;
  const now: Standing = {
    isFocused: useIsFocused(),
    isAtHome: isScreenWithTabBottonBar,
    isHoldingMoney,
    hasRead: isFetchedAfterMount,
    isReadable: isSuccess,
    isActive: isActivated(servicePaymentFlow),
  };
  const [before, setBefore] = useState(now);
  const [start, setStart] = useState(now.isActive ? dueStart : undefined);
  if (JSON.stringify(before) !== JSON.stringify(now)) {
    setBefore(now);
    setStart(nextStart(start, before, now));
  }

  const readAnew = useEffectEvent(() => {
    // A silent read lasts a minute, and the tabs are the only way out.
    setCurrentScreen(undefined);
    void refetch({ cancelRefetch: false }).then((read) => setStart(firstRoute(read)));
  });
  useEffect(() => {
    if (!start) readAnew();
  }, [start]);

  if (!start) return <Loader />;
  return (
    <View key={start} style={styles.full}>
      <TopUpContextProvider>
        <ServicesStack
          start={start}
          dueStart={dueStart}
          tosUrls={servicePaymentFlow?.tosUrls}
          onReadAgain={() => setStart(undefined)}
          onHoldingMoney={setIsHoldingMoney}
        />
      </TopUpContextProvider>
      <PortalHost name="carousel" />
    </View>
  );
}

const styles = StyleSheet.create({ full: { flex: 1 } });
