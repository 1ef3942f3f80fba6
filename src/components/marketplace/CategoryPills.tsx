import { StyleSheet, View } from 'react-native';
import { categoryFallback } from '@/assets/catalogue/pictures';
import type { Category } from '@/domain/marketplace/Category';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { CardPicture } from '../carousels/CarouselImageCard';
import { CategoryColorMap } from '../tokens/categoryColors';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';
import { categoryPillMarginLeft, getCategoriesSortedByPillOrder } from './pillOrder';
import { Touchable } from '../buttons/Touchable';

/** Ways into the catalogue, where a list has nothing to show. */
export function CategoryPills({ categories }: { categories: Category[] }) {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  return (
    <View style={styles.rows}>
      {getCategoriesSortedByPillOrder(categories).map(({ pillOrder: _, ...category }) => {
        const { name } = category;
        const label = t.marketplaceCategories[name] ?? name;
        return (
          <Touchable
            key={category.categoryId}
            testID={`${name}-search`}
            aria-label={label}
            onPress={() => currentFlow.pushToCategorySearch({ category })}
            style={[
              styles.pill,
              {
                backgroundColor: CategoryColorMap[name] ?? COLORS.SURFACE[300],
                marginLeft: categoryPillMarginLeft[name] ?? gridUnits(2),
              },
            ]}
          >
            <View testID={`${name}-image`}>
              <CardPicture image={category.imageUrl} onErrorImage={categoryFallback} style={styles.picture} />
            </View>
            <TypographyLegacy.CaptionSmall weight={FontWeight.SEMI_BOLD} testID={`${name}-text`} style={styles.label}>
              {label}
            </TypographyLegacy.CaptionSmall>
          </Touchable>
        );
      })}
    </View>
  );
}

const HEIGHT = gridUnits(4.5);
const RADIUS = gridUnits(2);

const styles = StyleSheet.create({
  // The margins suit 360 points. At other widths the rows break elsewhere, and the gap keeps the pills apart.
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: gridUnits(0.5) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    borderRadius: RADIUS,
    marginBottom: gridUnits(2),
  },
  picture: { width: HEIGHT, height: HEIGHT, borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  label: { marginLeft: gridUnits(0.5), marginRight: gridUnits(1.5) },
});
