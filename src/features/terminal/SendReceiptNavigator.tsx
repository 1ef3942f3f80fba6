import { createStackNavigator } from '@react-navigation/stack';
import { RootFlowName, SendReceiptFlowScreen } from '@/navigation/routes';
import { horizontalStack } from '@/navigation/stackOptions';
import { useParams } from '@/ports/accessors';
import { ReceiptForm } from './receipt/ReceiptForm';
import { ReceiptSent } from './receipt/ReceiptSent';

const Stack = createStackNavigator();

export function SendReceiptNavigator() {
  const { transactionId } = useParams(RootFlowName.SEND_RECEIPT);
  return (
    <Stack.Navigator screenOptions={horizontalStack}>
      <Stack.Screen
        name={SendReceiptFlowScreen.RECEIPT_FORM}
        component={ReceiptForm}
        initialParams={{ transactionId }}
      />
      <Stack.Screen name={SendReceiptFlowScreen.RECEIPT_SENT} getComponent={() => ReceiptSent} />
    </Stack.Navigator>
  );
}
