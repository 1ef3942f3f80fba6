import { NotBuiltYet } from '@/components/NotBuiltYet';

export const ChargeCard = () => <NotBuiltYet flowKey="MARKETPLACE" />;
