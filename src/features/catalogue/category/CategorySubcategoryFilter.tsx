import { useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { chevronDownPrimaryPNG } from '@/assets/illustrations/illustrations';
import { Picture } from '@/components/pictures/Picture';
import { useBackCloses } from '@/components/screens/useBackButtonHandler';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { Category, Subcategory } from '@/domain/marketplace/Category';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { MarketplaceFlowScreen } from '@/navigation/routes';
import { useAnalytics } from '@/ports/accessors';
import { useMarketplaceCategories } from '@/state/catalogue';
import { useReportFailure } from '@/state/errorBus';
import { useSendBrazeEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { CategoryOverlay } from './CategoryOverlay';
import { CategorySectionListHeader } from './CategorySectionListHeader';
import { SubcategoryChips } from './SubcategoryChips';

interface CategorySubcategoryFilterProps {
  currentCategory: Category;
  setCurrentCategory: (category: Category) => void;
  subcategories: Subcategory[] | undefined;
  isSubcategoriesListLoading: boolean;
  /** Its id in the ERP. */
  currentSubCategory: string | undefined;
  setCurrentSubCategory: (externalId: string | undefined) => void;
  children: ReactNode;
}

/** The category's row and its chips above a list. The row opens the choice of another category. */
export function CategorySubcategoryFilter({
  currentCategory,
  setCurrentCategory,
  subcategories = [],
  isSubcategoriesListLoading,
  currentSubCategory,
  setCurrentSubCategory,
  children,
}: CategorySubcategoryFilterProps) {
  const { t } = useTranslation();
  const { analytics } = useAnalytics();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { categories, isLoading, error } = useMarketplaceCategories();
  useReportFailure(error, MarketplaceFlowScreen.CATEGORY_SEARCH);
  const [isOverlayOpen, setIsOverlayOpen] = useState(false);
  useBackCloses(isOverlayOpen, () => setIsOverlayOpen(false));

  function chooseSubcategory({ name, subcategoryId, externalId }: Subcategory) {
    const content_type = t.marketplaceCategories[currentCategory.name];
    void analytics.logGTagSelectContentEvent({ content_type, item_id: name });
    sendBrazeEvent(BrazeEventType.SUBCATEGORY_CLICKED, { category_id: subcategoryId, category_name: name });
    setCurrentSubCategory(externalId);
  }
  function chooseCategory(category: Category) {
    setCurrentSubCategory(undefined);
    setCurrentCategory(category);
    setIsOverlayOpen(false);
    void analytics.logGTagViewItemList({ itemListId: category.name });
  }

  return (
    <View style={styles.full}>
      <View aria-hidden={isOverlayOpen} style={styles.full}>
        {!isLoading && (
          <CategorySectionListHeader
            category={currentCategory.name}
            // An iPhone closes the overlay only by a choice, so one without rows must not open.
            onChevronPressed={categories.length > 0 ? () => setIsOverlayOpen(true) : undefined}
            imageComponent={<Picture source={chevronDownPrimaryPNG} style={styles.chevron} />}
          />
        )}
        <View style={styles.chips}>
          {isSubcategoriesListLoading ? (
            <ActivityIndicator accessibilityLabel={t.common.loading} size="small" color={COLORS.PRIMARY[500]} />
          ) : (
            <SubcategoryChips
              key={currentCategory.name}
              subcategories={subcategories}
              current={currentSubCategory}
              onPress={chooseSubcategory}
            />
          )}
        </View>
        {children}
      </View>
      {isOverlayOpen && (
        <CategoryOverlay categories={categories} current={currentCategory.name} onChoose={chooseCategory} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  chevron: { width: gridUnits(3), height: gridUnits(3) },
  chips: { height: gridUnits(7), justifyContent: 'center', borderBottomWidth: 1, borderColor: COLORS.SURFACE[400] },
});
