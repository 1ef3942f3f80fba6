import { pendingStack } from '@/components/pendingStack';
import { RootFlowName } from '@/navigation/routes';

export const FaqsNavigator = pendingStack('HOME', [RootFlowName.FAQS]);
