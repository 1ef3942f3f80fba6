import { pendingStack, routesOf } from '@/components/pendingStack';
import { RootFlowName, SellBillerFlowScreen } from '@/navigation/routes';

export const SellBillerNavigator = pendingStack(
  RootFlowName.SELL_BILLER,
  routesOf(SellBillerFlowScreen, { without: ['UTILITY', 'TOP_UP', 'GIFT_CARD'] }),
);
