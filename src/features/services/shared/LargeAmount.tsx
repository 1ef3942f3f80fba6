import type { Pesos } from '@/domain/money';
import {
  FontColor,
  FontSize,
  FontWeight,
  TypographyLegacy,
  type TypographyLegacyProps,
} from '@/components/typography/TypographyLegacy';
import { parseDisplayAmount } from '@/domain/services/display';

interface LargeAmountProps extends Pick<TypographyLegacyProps, 'color' | 'size'> {
  /** Pesos. */
  amount: Pesos;
}

/** The pesos large, the cents smaller. */
export function LargeAmount({ amount, color = FontColor.DARK, size = FontSize.XL_S }: LargeAmountProps) {
  const [pesos, cents] = parseDisplayAmount(amount, true).split('.');
  return (
    <TypographyLegacy size={size} weight={FontWeight.BOLD} color={color}>
      {pesos}
      {/* Android gives a whole line the height of its last part. */}
      <TypographyLegacy.Headline
        color={color}
        style={{ lineHeight: undefined }}
      >{`.${cents}`}</TypographyLegacy.Headline>
    </TypographyLegacy>
  );
}
