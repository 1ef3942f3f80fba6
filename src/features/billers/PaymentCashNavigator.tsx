/*
 * Holds the cash payment in a stack of its own.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { PaymentCashFlowScreen, RootFlowName } from '@/navigation/routes';
import { stackOptions } from '@/navigation/stackOptions';
import { useParams } from '@/ports/accessors';
import { CashPayment } from './cash/CashPayment';

const Stack = createStackNavigator();

export function PaymentCashNavigator() {
  // Read here and handed on as initialParams, since the nested screen has a route of its own with
  // separate params.
  const params = useParams(RootFlowName.PAYMENT_CASH);
  return (
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen name={PaymentCashFlowScreen.CASH_PAYMENT} component={CashPayment} initialParams={params} />
    </Stack.Navigator>
  );
}
