import { NotBuiltYet } from '@/components/NotBuiltYet';

export const SuccessRegisterFiscalData = () => <NotBuiltYet flowKey="MARKETPLACE" />;
