import { PortalHost } from '@gorhom/portal';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/loading/Loader';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useTapBottonBar } from '@/state/holders/tabBottonBar';
import { useGetServicePaymentFlow } from '@/state/servicePayment';
import { firstRoute } from './firstRoute';
import { ServicesStack } from './ServicesStack';
import { TopUpContextProvider } from './topUp/TopUpContext';

/**
 * The services, in their tab or over the home. Reading the account's state anew takes the stack down; any other read of
 * it, such as the one when the connection returns, leaves it standing.
 */
export function ServiceAndChargesNavigator() {
  const { servicePaymentFlow, isSuccess, isError, isFetchedAfterMount, refetch } = useGetServicePaymentFlow();
  const { setCurrentScreen } = useTapBottonBar();
  // Once true, a failed read closes nothing: right after a payment it would seem to tell of that payment.
  const [isProven, setIsProven] = useState(false);
  if (isSuccess && isFetchedAfterMount && !isProven) setIsProven(true);
  // A state that was never read is open again while it is asked for.
  const isKnown = isSuccess || (isError && !isProven);
  const dueStart = isKnown ? firstRoute({ data: servicePaymentFlow, isError }) : undefined;
  // An account that was active sells while its state is read.
  const isActive = dueStart === Route.SERVICE_AND_CHARGES_MAIN_HOME;
  const [start, setStart] = useState<Route | undefined>(isActive ? dueStart : undefined);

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
    <View style={styles.full}>
      <TopUpContextProvider>
        <ServicesStack
          start={start}
          dueStart={dueStart}
          tosUrls={servicePaymentFlow?.tosUrls}
          onStart={setStart}
          onMoney={() => setIsProven(true)}
        />
      </TopUpContextProvider>
      <PortalHost name="carousel" />
    </View>
  );
}

const styles = StyleSheet.create({ full: { flex: 1 } });
