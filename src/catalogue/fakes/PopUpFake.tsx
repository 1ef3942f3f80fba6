import { PopUpCard } from '@/components/notices/PopUpPortal';
import type { PopUpProps } from '@/ports/components';

/** Drawn where it stands: a story has no portal host. */
export const PopUpFake = ({ visible, ...card }: PopUpProps) => (visible ? <PopUpCard {...card} /> : null);
