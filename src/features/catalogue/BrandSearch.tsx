import { NotBuiltYet } from '@/components/NotBuiltYet';

export const BrandSearch = () => <NotBuiltYet flowKey="MARKETPLACE" />;
