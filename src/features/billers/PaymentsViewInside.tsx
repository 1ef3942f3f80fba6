/*
 * Brings three separate reads, the utility subcategories and the billers for top-ups and gift
 * cards, into sections of one shape, so that the page can draw loading, shortcuts and failure the
 * same way for each. useSections narrows every read to its shortcuts and ties each press to the
 * step that follows. The page then walks the categories in the order it gets them, leaves out the
 * sections that failed, and offers one retry for all of those together.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import type { ImageProps } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { Card } from '@/components/layout/Card';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { Loader } from '@/components/loading/Loader';
import { Picture } from '@/components/pictures/Picture';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { BillerCategoryType as Category, PaymentMethod } from '@/domain/sales/vocabulary';
import { EventType } from '@/domain/tracking/analytics';
import { RootFlowName } from '@/navigation/routes';
import { useCarouselComponent, useContentful, useNavigation } from '@/ports/accessors';
import { useOnce } from '@/state/hooks/useOnce';
import { useSendAnalyticsEvent } from '@/state/tracking';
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
  /**
   * While true, the card shows a loader in place of its picture.
   */
  isAwaited?: boolean;
}

interface Section {
  /**
   * The whole query is kept, because the page needs its loading state, its error and its refetch.
   */
  read: UseQueryResult;
  shortcuts: Shortcut[];
}

/**
 * Partial, because a category may have no section here; the page skips such a category.
 */
function useSections(): Partial<Record<Category, Section>> {
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { subcategories, read } = useSubcategories();
  const topUps = useBillersRepositoryBillers(Category.TOP_UP);
  const giftCards = useBillersRepositoryBillers(Category.GIFT_CARD);
  const payingWith = PaymentMethod.CARD;
  // Serves the top-ups, the one section whose press has to wait for a biller before it can move
  // on.
  const { awaitedId, selectBiller, navigateToNextScreenWith } = useBillerChoice(
    { pushToPayBiller: currentFlow.pushToPayBillerMkt, pushToScanBarcode: currentFlow.pushToScanBarcodeMkt },
    { payingWith, category: Category.TOP_UP },
  );

  // Keeps the billers whose name is in the given list and sorts them. The match is exact: a name
  // without a biller gives no card, and a biller that is renamed loses its shortcut until the list
  // follows.
  const ofBillers = (list: typeof topUps, names: string[], choose: (billerId: string) => void): Section => ({
    read: list,
    shortcuts: sortedByName(list.billers.filter(({ name }) => names.includes(name))).map(({ id, name, logo }) => ({
      title: name,
      picture: logo,
      onPress: () => choose(id),
      isAwaited: id === awaitedId,
    })),
  });
  // The three sections lead to different places. A utility opens the choice of billers for its
  // subcategory, a gift card opens the choice with its biller already given, and a top-up skips
  // the choice and goes on to the next step once its biller is there.
  return {
    UTILITY: {
      read,
      shortcuts: subcategories
        .filter(({ subcategory }) => UTILITY_SHORTCUTS.includes(subcategory))
        .map(({ subcategory, title, picture }) => ({
          title,
          picture,
          onPress: () => {
            currentFlow.pushToChooseBillerMkt({ payingWith, subcategory, category: Category.UTILITY });
            // Not awaited, so tracking cannot delay the screen that was just pushed.
            void sendAnalyticsEvent(EventType.SELL_UTILITY_SUBCATEGORY, { subcategory });
          },
        })),
    },
    TOP_UP: ofBillers(topUps, TOP_UP_SHORTCUTS, (billerId) =>
      selectBiller(billerId, (biller) => {
        // This page has no choice of variants.
        if (BillerDetails.hasOneVariant(biller)) navigateToNextScreenWith(biller, biller.variants[0]!);
      }),
    ),
    GIFT_CARD: ofBillers(giftCards, GIFT_CARD_SHORTCUTS, (billerId) =>
      currentFlow.pushToChooseBillerMkt({ payingWith, billerId, category: Category.GIFT_CARD }),
    ),
  };
}

/**
 * Titles serve as keys and have to differ within a row. The loader borrows the picture's style, so
 * a card keeps its size while it waits.
 */
const ShortcutRow = ({ shortcuts }: Pick<Section, 'shortcuts'>) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {shortcuts.map(({ title, picture, onPress, isAwaited }) => (
      <Card key={title} onPress={onPress} style={styles.card}>
        {isAwaited ? (
          <Loader style={styles.picture} />
        ) : (
          <Picture source={picture} contentFit="contain" style={styles.picture} />
        )}
        <TypographyLegacy.CaptionSmall alignment={FontAlignment.CENTER} numberOfLines={2}>
          {title}
        </TypographyLegacy.CaptionSmall>
      </Card>
    ))}
  </ScrollView>
);

/** The services page: banners over a row of shortcuts for each category. */
export function PaymentsViewInside() {
  const { t } = useTranslation();
  const { rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { Carousel } = useCarouselComponent();
  const { contentful } = useContentful();
  const categories = useGetBillersCategories();
  const sections = useSections();
  const [banners, setBanners] = useState<string[]>([]);
  // Banners are an extra: if they cannot be read, the rejection is swallowed, the list stays empty
  // and the rest of the page is unaffected.
  useOnce(() => void contentful.getPaymentSectionBanners().then(setBanners, () => undefined));

  // isLoadingError is true only for a read that failed before it ever had data, so a section whose
  // refresh fails keeps its shortcuts. The values come in the order utilities, top-ups, gift
  // cards, which makes the utilities failed[0] whenever they are among the failed.
  const failed = Object.values(sections).filter(({ read }) => read.isLoadingError);
  // One ReadFailure stands for all failed sections. It shows the first one's error, is silent
  // unless that one is the utilities, and its retry reads every failed section again.
  return (
    <SafeAreaScreen backgroundColor={COLORS.SURFACE[200]} withoutBottomOffset={false}>
      <ScrollView contentContainerStyle={styles.page}>
        <Carousel images={banners} interval={8000} />
        {categories.map((category) => {
          const section = sections[category];
          // `failed` holds the very objects of this render's sections, so includes can compare
          // them by identity.
          if (!section || failed.includes(section)) return null;
          return (
            <View key={category} style={styles.section}>
              <TypographyLegacy.H4 role="heading" style={styles.inset}>
                {t.billerCategory[category]}
              </TypographyLegacy.H4>
              {section.read.isLoading ? <Loader style={styles.wait} /> : <ShortcutRow shortcuts={section.shortcuts} />}
              <Link
                captionBold
                aria-label={`${t.marketplace.seeMore}, ${t.billerCategory[category]}`}
                onPress={() => rootFlow.pushToSellBiller({ category })}
                style={[styles.inset, styles.more]}
              >
                {t.marketplace.seeMore}
              </Link>
            </View>
          );
        })}
        {failed[0] && (
          <ReadFailure
            silent={failed[0] !== sections.UTILITY}
            error={failed[0].read.error}
            onRetry={() => failed.forEach(({ read }) => void read.refetch())}
            style={styles.failure}
          />
        )}
      </ScrollView>
    </SafeAreaScreen>
  );
}

/**
 * Shared by the row, its cards and the loader, so that the page does not jump when shortcuts take
 * the loader's place.
 */
const CARD_HEIGHT = gridUnits(13);

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: gridUnits(1), paddingVertical: gridUnits(2) },
  section: { gap: gridUnits(1) },
  inset: { marginHorizontal: gridUnits(2) },
  row: { height: CARD_HEIGHT, gap: gridUnits(1), paddingHorizontal: gridUnits(2) },
  wait: { height: CARD_HEIGHT, justifyContent: 'center' },
  failure: { flexBasis: 'auto', backgroundColor: COLORS.SURFACE[200] },
  card: {
    width: gridUnits(11),
    height: CARD_HEIGHT,
    padding: gridUnits(1),
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: gridUnits(6), height: gridUnits(6), marginBottom: gridUnits(0.5), justifyContent: 'center' },
  more: { alignSelf: 'flex-end' },
});
