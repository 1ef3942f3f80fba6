import { NotBuiltYet } from '@/components/NotBuiltYet';

export const RegisterFiscalData = () => <NotBuiltYet flowKey="MARKETPLACE" />;
