/*
 * Shows how a sale ended, on a success or a failure screen. The status in the flow's params picks
 * the first screen, and each one receives only the values listed for it.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { isTransactionFailed } from '@/domain/sales/vocabulary';
import { PaymentResultFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { stackOptions } from '@/navigation/stackOptions';
import { useParams } from '@/ports/accessors';
import { useHoldLinks } from '@/state/deepLinks/DeepLinksProvider';
import { PaymentResultFailedSell, SuccessfulSell } from './results';

const Stack = createStackNavigator();

export function PaymentResultNavigator() {
  const { status, billerName, amount, amountWithCommission, transactionId } = useParams(RootFlowName.PAYMENT_RESULT);
  // A link that waited for a cash sale would cover its result.
  useHoldLinks();
  // A status that does not count as failed starts on the success screen. The stack reads
  // initialRouteName when it mounts, so a later change of status would not switch screens.
  return (
    <Stack.Navigator
      initialRouteName={isTransactionFailed(status) ? Route.FAILED_SELL : Route.SUCCESSFUL_SELL}
      screenOptions={stackOptions}
    >
      <Stack.Screen
        name={Route.SUCCESSFUL_SELL}
        component={SuccessfulSell}
        initialParams={{ status, billerName, amountWithCommission, transactionId }}
      />
      <Stack.Screen
        name={Route.FAILED_SELL}
        component={PaymentResultFailedSell}
        initialParams={{ status, billerName, amount }}
      />
    </Stack.Navigator>
  );
}
