import { NotBuiltYet } from '@/components/NotBuiltYet';

export const SuccessRegisterBusiness = () => <NotBuiltYet flowKey="MARKETPLACE" />;
