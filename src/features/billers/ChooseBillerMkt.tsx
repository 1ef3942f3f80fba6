import { NotBuiltYet } from '@/components/NotBuiltYet';

export const ChooseBillerMkt = () => <NotBuiltYet flowKey="MARKETPLACE" />;
