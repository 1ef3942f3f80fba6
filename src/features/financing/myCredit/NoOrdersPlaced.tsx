import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/loading/Loader';
import { CategoryPills } from '@/components/marketplace/CategoryPills';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { MY_CREDIT_PROPAGA_FLOW_SCREENS as Route } from '@/navigation/routes';
import { useMarketplaceCategories } from '@/state/catalogue';
import { useReportFailure } from '@/state/errorBus';
import { useTranslation } from '@/texts/TranslationProvider';

/** Invites to use a credit for the first time. */
export function NoOrdersPlaced() {
  const { buyNowPayLater, buyTodayAndPay15DaysLater } = useTranslation().t.myCredit.propaga.noOrdersPlaced;
  const { categories, error, isLoading } = useMarketplaceCategories();
  useReportFailure(error, Route.HOME);

  if (isLoading) return <Loader />;
  return (
    <View style={styles.column}>
      <TypographyLegacy.H2 role="heading" alignment={FontAlignment.CENTER}>
        {buyNowPayLater}
      </TypographyLegacy.H2>
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
        {buyTodayAndPay15DaysLater}
      </TypographyLegacy.Paragraph>
      <CategoryPills categories={categories} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: gridUnits(1.5) } });
