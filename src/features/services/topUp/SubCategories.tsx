import { useLayoutEffect } from 'react';
import { ListItem } from '@/components/lists/ListItem';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { TOP_UP_FLOW_SCREENS as Route } from '@/navigation/routes';
import { useTranslation } from '@/texts/TranslationProvider';
import { ChoiceList } from '../shared/ChoiceList';
import type { TopUpScreenProps } from './routes';
import { useTopUpContext, useTopUpUpdaterContext } from './TopUpContext';

export function SubCategories({ route, navigation }: TopUpScreenProps<'SUB_CATEGORIES'>) {
  const { t } = useTranslation();
  const { providerName, providerImage } = route.params;
  const topUp = useTopUpContext();
  const { setProviderName, setProviderImage, setSubCategory } = useTopUpUpdaterContext();
  // Before it shows: the state still holds the last sale's company, whose logo must not pass to one without any.
  useLayoutEffect(() => {
    if (providerName) setProviderName(providerName);
    if (providerName || providerImage) setProviderImage(providerImage);
  }, [providerName, providerImage, setProviderName, setProviderImage]);

  const isThisCompany = !providerName || providerName === topUp.providerName;
  return (
    <ChoiceList
      title={t.paymentServices.topUp.screens.subCategory.list.title}
      data={topUp.subcategories}
      isLoading={!isThisCompany || topUp.isLoadingSubcategories}
      error={topUp.subcategoriesError}
      onRetry={topUp.refetchSubcategories}
      renderItem={({ subcategory, image }) => (
        <ListItem
          image={image}
          imageFallbackText={topUp.providerName}
          textContent={<TypographyLegacy.Paragraph>{subcategory}</TypographyLegacy.Paragraph>}
          onPress={() => {
            setSubCategory(subcategory);
            navigation.navigate(Route.BILLERS);
          }}
        />
      )}
    />
  );
}
