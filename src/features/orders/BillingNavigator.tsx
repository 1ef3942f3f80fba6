/*
 * Leads from the form for an invoice through the waiting to its outcome, in a stack of its own.
 * The order's id comes with the parameters of the flow and goes to the form alone, while the
 * form's header and both outcomes share one way out.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { stackHeader, WHITE_HEADER } from '@/components/headers/stackHeader';
import { BillingFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { horizontalStack } from '@/navigation/stackOptions';
import { useNavigation, useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { BillingForm } from './invoice/BillingForm';
import { BillingLoading } from './invoice/BillingLoading';
import { BillingError, BillingSuccess } from './invoice/outcomes';

const Stack = createStackNavigator();

/** Asks for the invoice of an order that has been placed. */
export function BillingNavigator() {
  const { t } = useTranslation();
  const { orderId } = useParams(RootFlowName.BILLING);
  const { rootFlow } = useNavigation(RootFlowName.BILLING);
  // This goes back in the root flow, not in the stack below, so it leaves billing as a whole from
  // whichever screen calls it.
  const leave = () => rootFlow.goToPreviousScreen();
  // Screens that need `orderId` or `leave` are render functions that close over them.
  return (
    <Stack.Navigator screenOptions={horizontalStack}>
      <Stack.Screen
        name={Route.BILLING_FORM}
        options={{
          ...stackHeader({ ...WHITE_HEADER, title: t.screenNames.billing, canGoBack: true, onResetToStart: leave }),
          headerShown: true,
          headerMode: 'screen',
        }}
      >
        {() => <BillingForm orderId={orderId} />}
      </Stack.Screen>
      <Stack.Screen name={Route.BILLING_LOADING} getComponent={() => BillingLoading} />
      <Stack.Screen name={Route.BILLING_ERROR}>{() => <BillingError onCancel={leave} />}</Stack.Screen>
      <Stack.Screen name={Route.BILLING_SUCCESS}>{() => <BillingSuccess onFinish={leave} />}</Stack.Screen>
    </Stack.Navigator>
  );
}
