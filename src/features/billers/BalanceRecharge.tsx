/*
 * Shows the current balance and explains how to top it up. The screen rests on a single balance
 * read: without a value it gives way to Unread, and with one the balance stays in place above a
 * scrolling list of steps and account details. Apart from the balance, the words come from the
 * translations, so a change of account or wording happens there.
 */
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Card } from '@/components/layout/Card';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { COLORS } from '@/components/tokens/colors';
import { Elevations } from '@/components/tokens/elevations';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '@/components/tokens/TablerIcon';
import type { Alignment } from '@/components/typography/scale';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPrice } from '@/domain/money';
import { HomeFlowScreen } from '@/navigation/routes';
import { useTransactionsRepositoryBalance } from '@/state/sales';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { Unread, useReportFailedRefresh } from './Unread';

/**
 * The alignment applies to title and description alike, and is left unless the caller sets it.
 */
interface InfoContainerProps {
  title: string;
  description: string;
  aligmentText?: Alignment;
  style?: StyleProp<ViewStyle>;
}

/**
 * The caller's style stands last in the array, so it wins over the shadow and the padding.
 */
const InfoContainer = ({ title, description, aligmentText = FontAlignment.LEFT, style }: InfoContainerProps) => (
  <Card style={[Elevations.level1, styles.info, style]}>
    <TypographyLegacy.Caption alignment={aligmentText}>{title}</TypographyLegacy.Caption>
    <TypographyLegacy.Headline alignment={aligmentText}>{description}</TypographyLegacy.Headline>
  </Card>
);

/**
 * The text column takes the width that the icon leaves, so a long step wraps beside the icon.
 */
const Instruction = ({
  iconName,
  description,
  title,
}: {
  iconName: TablerIconName;
  description: string;
  /**
   * Absent or empty, it leaves the headline out. The `!!` below turns an empty string into false,
   * since React Native does not accept bare strings inside a View.
   */
  title?: string;
}) => (
  <View style={styles.instruction}>
    <TablerIcon name={iconName} color={COLORS.PRIMARY[500]} />
    <View style={styles.rest}>
      {!!title && <TypographyLegacy.Headline color={FontColor.MEDIUM}>{title}</TypographyLegacy.Headline>}
      <TypographyLegacy.Caption color={FontColor.MEDIUM}>{description}</TypographyLegacy.Caption>
    </View>
  </View>
);

export function BalanceRecharge() {
  const { balanceRecharge: texts, balanceRechargeInstruction: steps } = useTranslation().t;
  // Kept whole beside the balance, because both the failure report and Unread take the read
  // itself.
  const read = useTransactionsRepositoryBalance();
  const { balance } = read;
  useReportFailedRefresh(read);
  useSetScreenAnalytics(HomeFlowScreen.BALANCE_RECHARGE);

  // Compared with undefined, so that a balance of 0 is shown as a price and not taken for a
  // missing one. The return comes after the hooks, which have to run on every render.
  if (balance === undefined) return <Unread read={read} />;
  return (
    <SafeAreaScreen backgroundColor={COLORS.SURFACE[200]} withoutBottomOffset={false}>
      <View style={styles.column}>
        <InfoContainer
          title={texts.currentBalance}
          description={formatPrice(balance)}
          aligmentText={FontAlignment.CENTER}
        />
        <TypographyLegacy.H3 role="heading">{texts.howToRechargeBalance}</TypographyLegacy.H3>
      </View>
      <ScrollView tabIndex={0} contentContainerStyle={[styles.column, styles.steps]}>
        <Instruction iconName="number-1" description={steps.one} />
        <Instruction iconName="number-2" description={steps.two} />
        <InfoContainer title={texts.titleAccountNumber} description={texts.accountNumber} />
        <InfoContainer title={texts.titleBeneficiary} description={texts.beneficiary} />
        <InfoContainer title={texts.titleDestinationBank} description={texts.destinationBank} />
        <TypographyLegacy.Caption color={FontColor.MEDIUM}>{texts.description}</TypographyLegacy.Caption>
        <Instruction iconName="number-3" description={steps.three} />
        <TypographyLegacy.Caption color={FontColor.MEDIUM}>{texts.note}</TypographyLegacy.Caption>
        <TypographyLegacy.Headline role="heading">{texts.descriptionTime}</TypographyLegacy.Headline>
      </ScrollView>
    </SafeAreaScreen>
  );
}

/**
 * `steps` has to follow `column` in the style array to take away its top padding. The block above
 * already ends with two grid units of padding, and the gap would otherwise be four.
 */
const styles = StyleSheet.create({
  column: { gap: gridUnits(2), padding: gridUnits(2) },
  steps: { paddingTop: 0 },
  info: { padding: gridUnits(2) },
  instruction: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1) },
  rest: { flex: 1 },
});
