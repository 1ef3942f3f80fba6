import { useState } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Tooltip } from '@/components/countdown/Tooltip';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Coupon } from '@/domain/marketplace/Coupon';
import { names } from '@/domain/names';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { useClipboard, useClock } from '@/ports/accessors';
import { useSendBrazeEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { benefitOf, conditionsOf } from './couponTexts';

export const COUPON_OPTION_VARIANTS = names('STATIC', 'CLICKABLE_MASK');

/** Milliseconds. */
const COPIED_SHOWN_FOR = 1000;

interface CouponOptionProps {
  coupon: Coupon;
  /** Grey. */
  disabled?: boolean;
  variant?: keyof typeof COUPON_OPTION_VARIANTS;
  style?: StyleProp<ViewStyle>;
}

/** A coupon's code, what it gives and what it asks. */
export function CouponOption({ coupon, disabled = false, variant = 'STATIC', style }: CouponOptionProps) {
  const { t } = useTranslation();
  const { clipboard } = useClipboard();
  const { clock } = useClock();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const [isCopied, setIsCopied] = useState(false);
  const unlessDisabled = (color: number) => (disabled ? FontColor.MEDIUM : color);

  const handleCouponMaskPress = () => {
    sendBrazeEvent(BrazeEventType.COUPON_SECTION_CLICKED, { coupon_name: coupon.couponMask });
    void clipboard.setString(coupon.couponMask);
    setIsCopied(true);
    void clock.sleep(COPIED_SHOWN_FOR).then(() => setIsCopied(false));
  };

  const maskStyle = [styles.mask, disabled && styles.greyMask];
  const mask = (
    <TypographyLegacy.Headline
      color={unlessDisabled(FontColor.PRIMARY700)}
      alignment={FontAlignment.CENTER}
      style={styles.wide}
    >
      {coupon.couponMask}
    </TypographyLegacy.Headline>
  );

  return (
    <View style={[styles.card, disabled && styles.greyCard, style]}>
      <Tooltip isVisible={isCopied} style={styles.tooltip}>
        <TypographyLegacy.Caption color={FontColor.WHITE}>{t.coupons.couponHasBeenCopied}</TypographyLegacy.Caption>
      </Tooltip>
      {variant === COUPON_OPTION_VARIANTS.CLICKABLE_MASK ? (
        <Pressable role="button" onPress={handleCouponMaskPress} style={maskStyle}>
          {mask}
          <TypographyLegacy.CaptionSemiBold color={unlessDisabled(FontColor.PRIMARY500)}>
            {t.common.copy}
          </TypographyLegacy.CaptionSemiBold>
        </Pressable>
      ) : (
        <View style={maskStyle}>{mask}</View>
      )}
      <View style={[styles.benefit, disabled && styles.grey]}>
        <TypographyLegacy.CaptionSemiBold color={unlessDisabled(FontColor.DANGER)}>
          {benefitOf(coupon, t.coupons)}
        </TypographyLegacy.CaptionSemiBold>
      </View>
      <View>
        {conditionsOf(coupon, t.coupons).map((text) => (
          <View key={text} style={styles.condition}>
            <TypographyLegacy.CaptionSmall color={FontColor.MEDIUM}>{'• '}</TypographyLegacy.CaptionSmall>
            <TypographyLegacy.CaptionSmall color={FontColor.MEDIUM} style={styles.wide}>
              {text}
            </TypographyLegacy.CaptionSmall>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: gridUnits(1) },
  greyCard: { backgroundColor: COLORS.SURFACE[200] },
  tooltip: { top: -28 },
  mask: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: gridUnits(5.5),
    paddingHorizontal: gridUnits(1.5),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.PRIMARY[500],
    borderRadius: gridUnits(1),
    backgroundColor: COLORS.PRIMARY[100],
  },
  greyMask: { borderColor: COLORS.SURFACE[600], backgroundColor: COLORS.SURFACE[400] },
  wide: { flex: 1 },
  benefit: {
    alignSelf: 'flex-start',
    paddingHorizontal: gridUnits(1),
    paddingVertical: gridUnits(0.25),
    borderRadius: gridUnits(0.5),
    backgroundColor: COLORS.DANGER[200],
  },
  grey: { backgroundColor: COLORS.SURFACE[400] },
  condition: { flexDirection: 'row' },
});
