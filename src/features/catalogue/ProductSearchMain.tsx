import { NotBuiltYet } from '@/components/NotBuiltYet';

export const ProductSearchMain = () => <NotBuiltYet flowKey="MARKETPLACE" />;
