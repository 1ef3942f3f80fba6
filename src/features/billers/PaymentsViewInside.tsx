import type { ImageProps } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { Card } from '@/components/layout/Card';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { BillerElement } from '@/domain/sales/billers';
import { BillerCategoryType as Category, PaymentMethod } from '@/domain/sales/vocabulary';
import { EventType } from '@/domain/tracking/analytics';
import { RootFlowName } from '@/navigation/routes';
import { useCarouselComponent, useContentful, useNavigation } from '@/ports/accessors';
import { useSendAnalyticsEvent } from '@/state/tracking';
import { useOnce } from '@/state/useOnce';
import { useTranslation } from '@/texts/TranslationProvider';
import { GIFT_CARD_SHORTCUTS, TOP_UP_SHORTCUTS, UTILITY_SHORTCUTS } from './choice/shortcuts';
import { useSubcategories } from './choice/subcategories';
import { useBillerChoice } from './choice/useBillerChoice';
import { useBillersRepositoryBillers, useGetBillersCategories } from './operations';
import { BillerDetails, sortedByName } from './rules';

interface Shortcut {
  title: string;
  picture: ImageProps['source'];
  onPress: () => void;
}

const billerShortcuts = (billers: BillerElement[], names: string[], choose: (billerId: string) => void): Shortcut[] =>
  sortedByName(billers.filter(({ name }) => names.includes(name))).map(({ id, name, logo }) => ({
    title: name,
    picture: logo,
    onPress: () => choose(id),
  }));

function useShortcuts(): Partial<Record<Category, Shortcut[]>> {
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { subcategories } = useSubcategories();
  const { billers: topUps } = useBillersRepositoryBillers(Category.TOP_UP);
  const { billers: giftCards } = useBillersRepositoryBillers(Category.GIFT_CARD);
  const payingWith = PaymentMethod.CARD;
  const { selectBiller, navigateToNextScreenWith } = useBillerChoice(
    { pushToPayBiller: currentFlow.pushToPayBillerMkt, pushToScanBarcode: currentFlow.pushToScanBarcodeMkt },
    { payingWith, category: Category.TOP_UP },
  );
  return {
    UTILITY: subcategories
      .filter(({ subcategory }) => UTILITY_SHORTCUTS.includes(subcategory))
      .map(({ subcategory, title, picture }) => ({
        title,
        picture,
        onPress: () => {
          currentFlow.pushToChooseBillerMkt({ payingWith, subcategory, category: Category.UTILITY });
          void sendAnalyticsEvent(EventType.SELL_UTILITY_SUBCATEGORY, { subcategory });
        },
      })),
    TOP_UP: billerShortcuts(topUps, TOP_UP_SHORTCUTS, (billerId) =>
      selectBiller(billerId, (biller) => {
        // This page has no choice of variants.
        if (BillerDetails.hasOneVariant(biller)) navigateToNextScreenWith(biller, biller.variants[0]!);
      }),
    ),
    GIFT_CARD: billerShortcuts(giftCards, GIFT_CARD_SHORTCUTS, (billerId) =>
      currentFlow.pushToChooseBillerMkt({ payingWith, billerId, category: Category.GIFT_CARD }),
    ),
  };
}

/** The services page: banners over a row of shortcuts for each category. */
export function PaymentsViewInside() {
  const { t } = useTranslation();
  const { rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { Carousel } = useCarouselComponent();
  const { contentful } = useContentful();
  const categories = useGetBillersCategories();
  const shortcuts = useShortcuts();
  const [banners, setBanners] = useState<string[]>([]);
  useOnce(() => void contentful.getPaymentSectionBanners().then(setBanners, () => undefined));

  return (
    <SafeAreaScreen backgroundColor={COLORS.SURFACE[200]} withoutBottomOffset={false}>
      <ScrollView contentContainerStyle={styles.page}>
        <Carousel images={banners} interval={8000} />
        {categories.map((category) => (
          <View key={category} style={styles.section}>
            <TypographyLegacy.H4 role="heading" style={styles.inset}>
              {t.billerCategory[category]}
            </TypographyLegacy.H4>
            <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
              {shortcuts[category]?.map(({ title, picture, onPress }) => (
                <Card key={title} onPress={onPress} style={styles.card}>
                  <Picture source={picture} contentFit="contain" style={styles.picture} />
                  <TypographyLegacy.CaptionSmall alignment={FontAlignment.CENTER} numberOfLines={2}>
                    {title}
                  </TypographyLegacy.CaptionSmall>
                </Card>
              ))}
            </ScrollView>
            <Link
              captionBold
              aria-label={`${t.marketplace.seeMore}, ${t.billerCategory[category]}`}
              onPress={() => rootFlow.pushToSellBiller({ category })}
              style={[styles.inset, styles.more]}
            >
              {t.marketplace.seeMore}
            </Link>
          </View>
        ))}
      </ScrollView>
    </SafeAreaScreen>
  );
}

const CARD_HEIGHT = gridUnits(13);

const styles = StyleSheet.create({
  page: { gap: gridUnits(1), paddingVertical: gridUnits(2) },
  section: { gap: gridUnits(1) },
  inset: { marginHorizontal: gridUnits(2) },
  row: { height: CARD_HEIGHT, gap: gridUnits(1), paddingHorizontal: gridUnits(2) },
  card: {
    width: gridUnits(11),
    height: CARD_HEIGHT,
    padding: gridUnits(1),
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: gridUnits(6), height: gridUnits(6), marginBottom: gridUnits(0.5) },
  more: { alignSelf: 'flex-end' },
});
