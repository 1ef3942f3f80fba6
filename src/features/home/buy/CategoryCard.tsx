import { StyleSheet, View } from 'react-native';
import { categoryFallback } from '@/assets/catalogue/pictures';
import { Touchable } from '@/components/buttons/Touchable';
import { CardPicture } from '@/components/carousels/CarouselImageCard';
import { CategoryColorMap } from '@/components/tokens/categoryColors';
import { Elevations } from '@/components/tokens/elevations';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FONT_ALIGNMENT, Typography } from '@/components/typography/Typography';
import type { Category } from '@/domain/marketplace/Category';
import { names } from '@/domain/names';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { RootFlowName } from '@/navigation/routes';
import { useAnalytics, useNavigation } from '@/ports/accessors';
import { useSendBrazeEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';

export const CategoryCardType = names('DEFAULT', 'BIG_WITH_ELEVATION');
export type CategoryCardType = keyof typeof CategoryCardType;

export const categoryCardTypeIsDefault = (type: CategoryCardType) => type === CategoryCardType.DEFAULT;

interface CategoryCardProps {
  category: Category;
  categoryCardType?: CategoryCardType;
}

export function CategoryCard({ category, categoryCardType = CategoryCardType.DEFAULT }: CategoryCardProps) {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { analytics } = useAnalytics();
  const { name, categoryId, imageUrl } = category;
  // The service may know a category that this version does not.
  const label: string | undefined = t.marketplaceCategories[name];

  const open = () => {
    currentFlow.pushToCategorySearch({ category });
    sendBrazeEvent(BrazeEventType.CATEGORY_VIEW, { name_category: name });
    sendBrazeEvent(BrazeEventType.CATEGORY_CLICKED, { category_id: categoryId, category_name: name });
    void analytics.logGTagViewItemList({ itemListId: name });
  };

  return (
    <Touchable aria-label={label ?? name} onPress={open} style={styles.card}>
      <View
        style={[
          styles.tile,
          { backgroundColor: CategoryColorMap[name] },
          !categoryCardTypeIsDefault(categoryCardType) && Elevations.level1,
        ]}
      >
        <CardPicture image={imageUrl} onErrorImage={categoryFallback} contentFit="contain" style={styles.picture} />
      </View>
      <Typography.CaptionSmall alignment={FONT_ALIGNMENT.CENTER} style={styles.label}>
        {label}
      </Typography.CaptionSmall>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%' },
  tile: { width: '100%', aspectRatio: 1, padding: 4, borderRadius: gridUnits(2) },
  picture: { flex: 1 },
  /** A long word may reach into the gap between the columns. */
  label: { marginTop: gridUnits(1), marginHorizontal: -4 },
});
