import { pendingStack } from '@/components/pendingStack';
import { RootFlowName } from '@/navigation/routes';

export const ContactNavigator = pendingStack('HOME', [RootFlowName.CONTACT_TOLVEK]);
