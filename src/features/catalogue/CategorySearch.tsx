import { NotBuiltYet } from '@/components/NotBuiltYet';

export const CategorySearch = () => <NotBuiltYet flowKey="MARKETPLACE" />;
