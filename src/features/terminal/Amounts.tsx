import { NotBuiltYet } from '@/components/NotBuiltYet';

export const Amounts = () => <NotBuiltYet flowKey="MARKETPLACE" />;
