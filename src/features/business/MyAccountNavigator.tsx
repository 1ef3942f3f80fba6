import { pendingStack, routesOf } from '@/components/pendingStack';
import {
  MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS,
  MY_BUSINESS_INFORMATION_EDIT_SCREENS,
  MY_BUSINESS_INFORMATION_SCREENS,
  MyAccountFlowScreen,
  RootFlowName,
} from '@/navigation/routes';

export const MyAccountNavigator = pendingStack(
  RootFlowName.MY_ACCOUNT,
  routesOf(MyAccountFlowScreen, { without: [MyAccountFlowScreen.MY_ACCOUNT_INFORMATION] }),
  {
    MY_BUSINESS_INFORMATION: pendingStack('MY_BUSINESS_INFORMATION', routesOf(MY_BUSINESS_INFORMATION_SCREENS), {
      EDIT: pendingStack('EDIT', routesOf(MY_BUSINESS_INFORMATION_EDIT_SCREENS), {
        ADDRESS: pendingStack('ADDRESS', routesOf(MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS)),
      }),
    }),
  },
);
