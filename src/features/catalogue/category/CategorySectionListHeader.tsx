import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { categoryFallback } from '@/assets/catalogue/pictures';
import { Touchable } from '@/components/buttons/Touchable';
import { CardPicture } from '@/components/carousels/CarouselImageCard';
import { CategoryColorMap } from '@/components/tokens/categoryColors';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon, type TablerIconProps } from '@/components/tokens/TablerIcon';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { CategoryName } from '@/domain/marketplace/Category';
import { useMarketplaceCategories } from '@/state/catalogue';
import { useTranslation } from '@/texts/TranslationProvider';

export const TABLER_ICON_CATEGORY_ID = 'tabler-icon-category';

interface CategorySectionListHeaderProps {
  category: CategoryName;
  onChevronPressed?: () => void;
  /** In place of the chevron. */
  imageComponent?: ReactElement;
  propTablerIcon?: Partial<TablerIconProps>;
}

/** A category's name on its tint. The screen reads the categories; these rows only look them up. */
export function CategorySectionListHeader({
  category,
  onChevronPressed,
  imageComponent,
  propTablerIcon,
}: CategorySectionListHeaderProps) {
  const { t } = useTranslation();
  const { categories, isLoading } = useMarketplaceCategories(undefined, { enabled: false });
  const label = t.marketplaceCategories[category] ?? category;
  return (
    <Touchable
      aria-label={label}
      disabled={!onChevronPressed}
      onPress={onChevronPressed}
      style={[styles.row, { backgroundColor: CategoryColorMap[category] ?? COLORS.SURFACE[300] }]}
    >
      {isLoading ? (
        <ActivityIndicator testID="loading" aria-hidden size="large" color={COLORS.PRIMARY[500]} style={styles.label} />
      ) : (
        <>
          <CardPicture
            image={categories.find(({ name }) => name === category)?.imageUrl}
            onErrorImage={categoryFallback}
            contentFit="contain"
            style={styles.picture}
          />
          <TypographyLegacy.Headline style={styles.label}>{label}</TypographyLegacy.Headline>
          {onChevronPressed &&
            (imageComponent ?? (
              <TablerIcon testID={TABLER_ICON_CATEGORY_ID} name="chevron-right" {...propTablerIcon} />
            ))}
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridUnits(1),
    height: gridUnits(6),
    marginHorizontal: gridUnits(2),
    marginTop: gridUnits(1.5),
    paddingHorizontal: gridUnits(1.5),
    borderRadius: gridUnits(2),
  },
  picture: { width: gridUnits(5), height: gridUnits(5) },
  label: { flex: 1 },
});
