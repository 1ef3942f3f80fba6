import { TypographyLegacy } from '@/components/typography/TypographyLegacy';

/** Over each section of a checkout step. */
export const SectionLabel = ({ children }: { children: string }) => (
  <TypographyLegacy.Headline role="heading">{children}</TypographyLegacy.Headline>
);
