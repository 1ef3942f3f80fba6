import { NotBuiltYet } from '@/components/NotBuiltYet';

export const BalanceRecharge = () => <NotBuiltYet flowKey="MARKETPLACE" />;
