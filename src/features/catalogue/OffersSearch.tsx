import { NotBuiltYet } from '@/components/NotBuiltYet';

export const OffersSearch = () => <NotBuiltYet flowKey="MARKETPLACE" />;
