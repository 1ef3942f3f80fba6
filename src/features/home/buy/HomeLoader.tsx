import { Skeleton } from '@/components/loading/Skeleton';
import { gridUnits } from '@/components/tokens/gridUnits';

/** The banners, the categories, the brands. */
const BLOCKS = [24, 25, 30].map((height) => ({ height: gridUnits(height) }));

export const HomeLoader = () => <Skeleton blocks={BLOCKS} style={{ gap: gridUnits(2), paddingTop: gridUnits(3) }} />;
