import type { ReactNode } from 'react';
import { LineSeparator } from '@/components/layout/LineSeparator';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';

/** Words of an introduction that stand out. */
export const Highlight = ({ children }: { children: ReactNode }) => (
  <TypographyLegacy.Caption color={FontColor.PRIMARY}>{children}</TypographyLegacy.Caption>
);

/** What a part of the account is about: a title, a sentence and a line. */
export const Introduction = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <TypographyLegacy.CaptionSemiBold role="heading">{title}</TypographyLegacy.CaptionSemiBold>
    <TypographyLegacy.Caption color={FontColor.MEDIUM}>{children}</TypographyLegacy.Caption>
    <LineSeparator />
  </>
);
