/*
 * Shows the details needed for a transfer to the person's account: number, bank and beneficiary,
 * one per line. The parent hands in the number already formatted and says when it is still
 * loading. The press on the copy icon runs through the tooltip hook, which gets the clipboard
 * write as its callback, so copying and its confirmation hang on one press.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Tooltip } from '@/components/countdown/Tooltip';
import { useShowTooltip } from '@/components/countdown/useShowTooltip';
import SkeletonBar from '@/components/loading/SkeletonBar';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useClipboard } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { PsRtaAnalyticsScreen, useScreenView } from '../analytics';

interface AccountCableCardProps {
  /** Copied as it is shown, with its blanks. */
  accountNumber: string;
  bankName: string;
  /**
   * Turns only the account number into a skeleton; the bank and the beneficiary are known without
   * the read.
   */
  isLoading?: boolean;
}

/**
 * An undefined value draws the skeleton, while an empty string draws an empty text. Callers
 * therefore have to pass undefined for what is still to come. The label stays visible in both
 * cases, and the pair is one stop for a screen reader.
 */
const Entry = ({ label, value }: { label: string; value?: string }) => (
  <View accessible style={styles.entry}>
    <TypographyLegacy.CaptionSmall color={FontColor.SURFACE700}>{label}</TypographyLegacy.CaptionSmall>
    {value === undefined ? (
      <SkeletonBar width={180} height={24} />
    ) : (
      <TypographyLegacy.ParagraphSemiBold>{value}</TypographyLegacy.ParagraphSemiBold>
    )}
  </View>
);

export function AccountCableCard({ accountNumber, bankName, isLoading }: AccountCableCardProps) {
  const { t } = useTranslation();
  const { cardInfo, tooltip } = t.serviceAndChargesSPEITransferScreen;
  const { clipboard } = useClipboard();
  // The tooltip is given 1500 milliseconds, that is one and a half seconds.
  const { isVisibleTooltip, handleTooltipButtonPress } = useShowTooltip({
    onTooltipButtonPress: () => void clipboard.setString(accountNumber),
    tooltipVisibilityDuration: 1500,
  });
  useScreenView(PsRtaAnalyticsScreen.ADD_MONEY_SPEI);

  // Blocks the copy both during loading and after a read that left no number, so an empty string
  // can't replace what the clipboard holds. The icon's colour follows the same flag.
  const canCopy = !isLoading && accountNumber !== '';
  return (
    <View style={styles.card}>
      <View style={[styles.line, styles.divided]}>
        <Entry label={cardInfo.cableAccount} value={isLoading ? undefined : accountNumber} />
        <Touchable
          aria-label={t.serviceControls.copyClabe}
          disabled={!canCopy}
          onPress={() => void handleTooltipButtonPress()}
          style={styles.copy}
        >
          <TablerIcon name="copy" color={canCopy ? COLORS.PRIMARY[500] : COLORS.SURFACE[500]} />
        </Touchable>
        <Tooltip isVisible={isVisibleTooltip} style={styles.tooltip}>
          <TypographyLegacy.Caption color={FontColor.WHITE}>{tooltip}</TypographyLegacy.Caption>
        </Tooltip>
      </View>
      <View style={[styles.line, styles.divided]}>
        <Entry label={cardInfo.bank} value={bankName} />
      </View>
      <View style={styles.line}>
        <Entry label={cardInfo.beneficiary} value={cardInfo.duzurirer} />
      </View>
    </View>
  );
}

/**
 * The copy button's padding widens its touch area, and the equal negative right margin takes that
 * padding back, so the icon still lines up with the card's inner edge.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: gridUnits(2),
    borderWidth: 1,
    borderRadius: gridUnits(1.5),
    borderColor: COLORS.SURFACE[400],
  },
  line: { minHeight: gridUnits(8), flexDirection: 'row', alignItems: 'center' },
  divided: { borderBottomWidth: 1, borderBottomColor: COLORS.SURFACE[400] },
  entry: { flex: 1 },
  copy: { padding: gridUnits(1.5), marginRight: gridUnits(-1.5) },
  tooltip: { top: gridUnits(-3), right: gridUnits(-2.5) },
});
