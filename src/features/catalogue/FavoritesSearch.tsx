import { NotBuiltYet } from '@/components/NotBuiltYet';

export const FavoritesSearch = () => <NotBuiltYet flowKey="MARKETPLACE" />;
