import { pendingStack } from '@/components/pendingStack';
import { HomeFlowScreen } from '@/navigation/routes';

export const HelpNavigator = pendingStack('HOME', [HomeFlowScreen.HELP]);
