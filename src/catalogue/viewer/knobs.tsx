import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Decorator } from './registry';

/** Stories are drawn with fixed properties, so there is nothing to turn yet. */
export const withKnobs: Decorator = (story) => story();

export const KnobsPanel = () => <TypographyLegacy.Caption>This story has no knobs.</TypographyLegacy.Caption>;
