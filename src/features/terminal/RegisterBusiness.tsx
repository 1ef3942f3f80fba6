import { NotBuiltYet } from '@/components/NotBuiltYet';

export const RegisterBusiness = () => <NotBuiltYet flowKey="MARKETPLACE" />;
