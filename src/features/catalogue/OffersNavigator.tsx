import { pendingStack } from '@/components/pendingStack';
import { MarketplaceFlowScreen, RootFlowName } from '@/navigation/routes';

export const OffersNavigator = pendingStack(RootFlowName.MARKETPLACE, [MarketplaceFlowScreen.OFFERS_SEARCH]);
