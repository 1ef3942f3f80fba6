/*
 * Describes the placeholder blocks for the orders list and the order detail, measured in grid
 * units.
 */
import { Skeleton } from '@/components/loading/Skeleton';
import { gridUnits } from '@/components/tokens/gridUnits';

const box = (units: number) => ({ height: gridUnits(units) });
const title = { ...box(2), width: '40%' } as const;
const step = { ...box(3), width: gridUnits(3) };
const link = { flex: 1, height: 6 };

export const OrdersListLoader = () => <Skeleton blocks={[17.25, 17.25, 17.25, 17.25].map(box)} />;

/**
 * The nested array alternates three fixed steps with two links that stretch between them.
 */
export const OrderDetailLoader = () => (
  <Skeleton
    blocks={[title, [step, link, step, link, step], title, box(10), box(10), title, ...[16, 4.5, 4.5, 4.5].map(box)]}
  />
);
