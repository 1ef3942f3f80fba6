import { NotBuiltYet } from '@/components/NotBuiltYet';

export const POSTerminal = () => <NotBuiltYet flowKey="MARKETPLACE" />;
