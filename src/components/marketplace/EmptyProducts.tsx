import type { ImageProps } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';
import { emptyBasket } from '@/assets/catalogue/pictures';
import type { Category } from '@/domain/marketplace/Category';
import { RootFlowName } from '@/navigation/routes';
import { useMarketplaceCategories } from '@/state/catalogue';
import { useReportFailure } from '@/state/errorBus';
import { useTranslation } from '@/texts/TranslationProvider';
import { Loader } from '../loading/Loader';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { CategoryPills } from './CategoryPills';
import { Picture } from '../pictures/Picture';

/** In place of a list of products that has none. */
export function EmptyProducts({ title }: { title: string }) {
  const { categories, isLoading, error } = useMarketplaceCategories();
  useReportFailure(error, RootFlowName.HOME);
  if (isLoading) return <Loader />;
  return <EmptyPanel picture={emptyBasket} title={title} categories={categories} />;
}

/** Says that there is nothing, and leads to the categories. */
export function EmptyPanel({
  picture,
  title,
  categories,
}: {
  picture: ImageProps['source'];
  title: string;
  categories: Category[];
}) {
  const { t } = useTranslation();
  return (
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={emptyProductsStyles.container}>
      <View style={emptyProductsStyles.texts}>
        <Picture source={picture} contentFit="contain" style={emptyProductsStyles.picture} />
        <TypographyLegacy.H2 role="heading" alignment={FontAlignment.CENTER} style={emptyProductsStyles.title}>
          {title}
        </TypographyLegacy.H2>
        <TypographyLegacy color={FontColor.MEDIUM} alignment={FontAlignment.CENTER} style={emptyProductsStyles.line}>
          {t.basketCheckout.shoppingBasket.context}
        </TypographyLegacy>
      </View>
      <CategoryPills categories={categories} />
    </ScrollView>
  );
}

/** Other empty panels are laid out alike. */
const emptyProductsStyles = StyleSheet.create({
  container: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: gridUnits(2) },
  texts: { alignItems: 'center', marginBottom: gridUnits(4), paddingHorizontal: gridUnits(2) },
  picture: { height: 102, width: 86.68 },
  title: { marginTop: 33 },
  line: { marginTop: gridUnits(2) },
});
