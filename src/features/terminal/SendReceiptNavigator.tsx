import { pendingStack, routesOf } from '@/components/pendingStack';
import { RootFlowName, SendReceiptFlowScreen } from '@/navigation/routes';

export const SendReceiptNavigator = pendingStack(RootFlowName.SEND_RECEIPT, routesOf(SendReceiptFlowScreen));
