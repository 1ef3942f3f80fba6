import { pendingStack, routesOf } from '@/components/pendingStack';
import { MyBusinessFlowScreen, RootFlowName } from '@/navigation/routes';

export const MyBusinessNavigator = pendingStack(RootFlowName.MY_BUSINESS, routesOf(MyBusinessFlowScreen));
