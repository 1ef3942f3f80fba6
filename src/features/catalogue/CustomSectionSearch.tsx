import { NotBuiltYet } from '@/components/NotBuiltYet';

export const CustomSectionSearch = () => <NotBuiltYet flowKey="MARKETPLACE" />;
