import { NotBuiltYet } from '@/components/NotBuiltYet';

export const ProductDetail = () => <NotBuiltYet flowKey="MARKETPLACE" />;
