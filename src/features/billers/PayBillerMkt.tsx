import { NotBuiltYet } from '@/components/NotBuiltYet';

export const PayBillerMkt = () => <NotBuiltYet flowKey="MARKETPLACE" />;
