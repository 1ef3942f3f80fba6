/*
 * Shows the available balance on a card with a refresh control and, unless only the balance is
 * wanted, the ways to add funds and to see the movements. `useBalanceProps` turns the state of the
 * balance query into the props that `BalanceCard` draws, and the refresh icon leads back to that
 * query. An unknown balance is drawn as grey bars, never as an amount.
 */
import type { Pesos } from '@/domain/money';
import { StyleSheet, View } from 'react-native';
import { reportMoneyIconPNG } from '@/assets/services/pictures';
import { Touchable } from '@/components/buttons/Touchable';
import SkeletonBar from '@/components/loading/SkeletonBar';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { Elevations } from '@/components/tokens/elevations';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';
import { useGetBalance } from '../operations';
import { LargeAmount } from './LargeAmount';
import { OutlinedButton } from './OutlinedButton';

export interface BalanceProps {
  /** Pesos. */
  balance?: Pesos;
  /**
   * True during a refresh as well, not just the first read, because the hook fills it from
   * `isFetching`.
   */
  isLoading?: boolean;
  /**
   * The hook also sets it when nothing was read yet and nothing is being fetched, as with a
   * disabled query and an empty cache. The card then offers the refresh icon, and the fallback
   * balance of 0 stays hidden.
   */
  isError?: boolean;
  onPressRefresh: () => void;
}

/** Unless `enabled`, it shows what is cached until it is refreshed. */
export function useBalanceProps({ enabled }: { enabled: boolean }): BalanceProps {
  const { servicePaymentBalance, isFetching, isSuccess, refetch } = useGetBalance({ enabled });
  return {
    balance: servicePaymentBalance?.balance ?? 0,
    isLoading: isFetching,
    isError: !isFetching && !isSuccess,
    // `void` discards the promise, so the press handler returns nothing.
    onPressRefresh: () => void refetch(),
  };
}

interface BalanceCardProps extends BalanceProps {
  /**
   * Leaves out the add-funds button and the movements footer, centres the content and lowers the
   * card from 136 to 112 points.
   */
  onlyBalance?: boolean;
  onAddFundsButtonPress?: () => void;
  onSeeMovementsButtonPress?: () => void;
}

export function BalanceCard({
  balance = 0,
  isLoading,
  isError,
  onlyBalance = false,
  onPressRefresh,
  onAddFundsButtonPress,
  onSeeMovementsButtonPress,
}: BalanceCardProps) {
  const { t } = useTranslation();
  // Decides between texts and bars. Refreshing and the movements depend on `isLoading` alone, so
  // both remain usable after a failed read. While loading, a grey strip of the footer's height
  // holds its place, and the card does not jump.
  const isKnown = !isLoading && !isError;
  return (
    <View style={styles.ground}>
      <View style={styles.upperHalf} />
      <View style={[styles.card, { height: onlyBalance ? 112 : 136 }]}>
        <View style={[styles.body, onlyBalance && styles.centred]}>
          <View style={styles.top}>
            {isKnown ? (
              <TypographyLegacy.Caption color={FontColor.GREY}>{t.balance.availableBalance}</TypographyLegacy.Caption>
            ) : (
              <SkeletonBar width={120} height={18} />
            )}
            {!onlyBalance &&
              (isKnown ? (
                <OutlinedButton title={t.balance.addFound} onPress={onAddFundsButtonPress} />
              ) : (
                <SkeletonBar height={28} />
              ))}
          </View>
          <View style={styles.amount}>
            {isKnown ? <LargeAmount amount={balance} /> : <SkeletonBar width={130} height={24} />}
            {!isLoading && (
              <TablerIcon
                name="refresh"
                aria-label={t.serviceControls.refreshBalance}
                color={COLORS.PRIMARY[500]}
                onPress={onPressRefresh}
                style={styles.mirrored}
              />
            )}
          </View>
        </View>
        {!onlyBalance &&
          (isLoading ? (
            <View style={[styles.footer, styles.waiting]} />
          ) : (
            <Touchable onPress={onSeeMovementsButtonPress} style={styles.footer}>
              <Picture source={reportMoneyIconPNG} style={styles.icon} />
              <TypographyLegacy.CaptionSemiBold color={FontColor.WHITE}>
                {t.balance.seeMovements}
              </TypographyLegacy.CaptionSemiBold>
            </Touchable>
          ))}
      </View>
    </View>
  );
}

/**
 * Shared by the card and its footer: the card does not clip its children, so the footer must round
 * its own lower corners to match.
 */
const CORNER = gridUnits(1.5);

/**
 * `upperHalf` is positioned absolutely and drawn before the card, so the brand colour lies behind
 * the card's top half and ends at its middle.
 */
const styles = StyleSheet.create({
  ground: { paddingHorizontal: gridUnits(2) },
  upperHalf: { position: 'absolute', top: 0, left: 0, right: 0, bottom: '50%', backgroundColor: COLORS.PRIMARY[500] },
  card: { marginVertical: gridUnits(1), ...Elevations.level1, borderRadius: CORNER, backgroundColor: COLORS.WHITE },
  body: { flex: 1, justifyContent: 'center', paddingHorizontal: gridUnits(2) },
  centred: { alignItems: 'center' },
  top: { height: gridUnits(4), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  amount: { height: gridUnits(5), flexDirection: 'row', alignItems: 'center', gap: gridUnits(1.5) },
  mirrored: { transform: [{ scaleX: -1 }] },
  footer: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gridUnits(1),
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    backgroundColor: COLORS.PRIMARY[500],
  },
  waiting: { backgroundColor: COLORS.SURFACE[300] },
  icon: { width: gridUnits(2.5), height: gridUnits(2.5) },
});
