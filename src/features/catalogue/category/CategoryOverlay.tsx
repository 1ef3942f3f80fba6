import { ScrollView, StyleSheet, View } from 'react-native';
import { categoryFallback } from '@/assets/catalogue/pictures';
import { HybridPressable } from '@/components/buttons/HybridPressable';
import { CardPicture } from '@/components/carousels/CarouselImageCard';
import { CategoryColorMap } from '@/components/tokens/categoryColors';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Category, CategoryName } from '@/domain/marketplace/Category';
import { useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

interface CategoryOverlayProps {
  categories: Category[];
  current: CategoryName;
  onChoose: (category: Category) => void;
}

/** All categories, over the whole of its parent. */
export function CategoryOverlay({ categories, current, onChoose }: CategoryOverlayProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeArea();
  return (
    <ScrollView role="radiogroup" style={styles.overlay} contentContainerStyle={{ paddingBottom: bottom }}>
      {categories.map((category) => {
        const isCurrent = category.name === current;
        return (
          <HybridPressable
            key={category.categoryId}
            role="radio"
            aria-checked={isCurrent}
            onPress={() => onChoose(category)}
            style={styles.row}
          >
            <View style={[styles.tint, { backgroundColor: CategoryColorMap[category.name] }]}>
              <CardPicture
                image={category.imageUrl}
                onErrorImage={categoryFallback}
                contentFit="contain"
                style={styles.picture}
              />
            </View>
            <TypographyLegacy weight={isCurrent ? FontWeight.BOLD : FontWeight.REGULAR} style={styles.label}>
              {t.marketplaceCategories[category.name] ?? category.name}
            </TypographyLegacy>
            {isCurrent && <TablerIcon name="check" color={COLORS.PRIMARY[500]} />}
          </HybridPressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, backgroundColor: COLORS.SURFACE[100] },
  row: {
    height: gridUnits(8.5),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: gridUnits(2),
    borderBottomWidth: 1,
    borderColor: COLORS.SURFACE[300],
  },
  tint: { padding: gridUnits(0.5), borderRadius: gridUnits(1.5) },
  picture: { width: gridUnits(5), height: gridUnits(5) },
  label: { flex: 1, marginLeft: gridUnits(2) },
});
