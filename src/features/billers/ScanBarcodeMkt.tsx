import { NotBuiltYet } from '@/components/NotBuiltYet';

export const ScanBarcodeMkt = () => <NotBuiltYet flowKey="MARKETPLACE" />;
