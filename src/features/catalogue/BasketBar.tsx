import type { ComponentProps } from 'react';
import { MinimumPurchase } from '@/components/basket/MinimumPurchase';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useSafeArea } from '@/ports/accessors';

/** The total bar under a list, which reaches down to the phone's edge. */
export function BasketBar(props: ComponentProps<typeof MinimumPurchase>) {
  const { bottom } = useSafeArea();
  return <MinimumPurchase {...props} styleSeparator={{ paddingBottom: gridUnits(1) + bottom }} />;
}
