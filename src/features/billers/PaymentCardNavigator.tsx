/*
 * Holds the card instructions in a stack of their own.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { PaymentCardFlowScreen, RootFlowName } from '@/navigation/routes';
import { stackOptions } from '@/navigation/stackOptions';
import { useParams } from '@/ports/accessors';
import { CardInstructions } from './walkthrough/CardInstructions';

const Stack = createStackNavigator();

export function PaymentCardNavigator() {
  // The params belong to the flow's route, and a nested screen does not inherit them;
  // initialParams hands them on.
  const params = useParams(RootFlowName.PAYMENT_CARD);
  return (
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen
        name={PaymentCardFlowScreen.CARD_INSTRUCTIONS}
        component={CardInstructions}
        initialParams={params}
      />
    </Stack.Navigator>
  );
}
