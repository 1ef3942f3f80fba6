import { StyleSheet, View } from 'react-native';
import { lenderMarkImage } from '@/assets/basket/pictures';
import { Tooltip } from '@/components/countdown/Tooltip';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { getPixelsWidth } from '@/components/tokens/pixels';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontAlignment, FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPrice, formatPriceMarketplace } from '@/domain/money';
import { useTranslation } from '@/texts/TranslationProvider';
import { CheckBlockButton } from '../CheckBlockButton';
import { OptionCard } from '../OptionCard';
import type { CreditOffer } from './creditOffer';

interface CreditOptionProps {
  offer: CreditOffer;
  checked: boolean;
  isReasonShown: boolean;
  onPress: () => void;
}

/** Paying later, with what it costs and, on demand, why it cannot be chosen. */
export function CreditOption({ offer, checked, isReasonShown, onPress }: CreditOptionProps) {
  const { payment, validation } = useTranslation().t.basketCheckout;
  const { interests, creditLimitAvailable, isBlocked, reason } = offer;
  const title = `${payment.tolvekCredit} ${formatPriceMarketplace(interests)} ${payment.more}`;
  const Small = TypographyLegacy.CaptionSmall;

  const description = (
    <View style={styles.row}>
      <View style={[styles.row, styles.balance]}>
        <Small color={FontColor.MEDIUM}>{payment.creditBalance}</Small>
        <Picture source={lenderMarkImage} tintColor={isBlocked ? COLORS.SURFACE[600] : null} style={styles.mark} />
        <Small weight={FontWeight.SEMI_BOLD} color={isBlocked ? FontColor.SURFACE600 : FontColor.PRIMARY600}>
          {payment.lender}
        </Small>
        {creditLimitAvailable != null && (
          <Small color={FontColor.MEDIUM}>{validation.creditAvailable(formatPrice(creditLimitAvailable))}</Small>
        )}
      </View>
      {isBlocked && (
        <TablerIcon
          name="info-circle"
          size={gridUnits(2.5)}
          color={COLORS.PRIMARY[500]}
          aria-label={payment.whyNotAvailable}
          onPress={onPress}
        />
      )}
    </View>
  );

  return (
    <View style={styles.above}>
      <CheckBlockButton checked={checked} disabled={isBlocked} accessibilityLabel={title} onPress={onPress}>
        <OptionCard title={title} description={description} disabled={isBlocked} />
      </CheckBlockButton>
      <Tooltip isVisible={isReasonShown} style={styles.tooltip} triangleStyle={styles.pointer}>
        <Small color={FontColor.WHITE} alignment={FontAlignment.CENTER}>
          {reason}
        </Small>
      </Tooltip>
    </View>
  );
}

const styles = StyleSheet.create({
  above: { zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: gridUnits(0.5) },
  balance: { flex: 1, flexWrap: 'wrap' },
  mark: { width: 14, height: 14 },
  tooltip: { top: '100%', right: 0, maxWidth: getPixelsWidth(171) },
  pointer: { top: -9, right: 15, transform: [{ rotate: '180deg' }] },
});
