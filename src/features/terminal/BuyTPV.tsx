import { NotBuiltYet } from '@/components/NotBuiltYet';

export const BuyTPV = () => <NotBuiltYet flowKey="MARKETPLACE" />;
