import { NotBuiltYet } from '@/components/NotBuiltYet';

export const AllBrands = () => <NotBuiltYet flowKey="MARKETPLACE" />;
