import { NotBuiltYet } from '@/components/NotBuiltYet';

export const ProductSearch = () => <NotBuiltYet flowKey="MARKETPLACE" />;
