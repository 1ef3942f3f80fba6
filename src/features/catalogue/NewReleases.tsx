import { NotBuiltYet } from '@/components/NotBuiltYet';

export const NewReleases = () => <NotBuiltYet flowKey="MARKETPLACE" />;
