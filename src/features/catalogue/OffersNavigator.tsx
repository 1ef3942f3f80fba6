import { PortalProvider } from '@gorhom/portal';
import { createStackNavigator, HeaderStyleInterpolators } from '@react-navigation/stack';
import { marketplaceHeader } from '@/components/marketplace/MarketplaceHeader';
import { productSearchHeader } from '@/components/marketplace/MarketplaceHeaderWithSearch';
import { productDetailHeader } from '@/components/marketplace/productDetailHeader';
import { MarketplaceFlowScreen, OffersFlowScreen } from '@/navigation/routes';
import { slidingStack } from '@/navigation/stackOptions';
import { useTranslation } from '@/texts/TranslationProvider';
import { OffersSearch } from './OffersSearch';
import { ProductDetail } from './ProductDetail';
import { ProductSearchMain } from './ProductSearchMain';

const Stack = createStackNavigator();

/** The offers as the side menu opens them. Search and product open here too, so that going back returns to the offers. */
export function OffersNavigator() {
  const { t } = useTranslation();
  return (
    <PortalProvider>
      <Stack.Navigator
        screenOptions={{ ...slidingStack, headerStyleInterpolator: HeaderStyleInterpolators.forSlideLeft }}
      >
        <Stack.Screen
          name={OffersFlowScreen.OFFERS_SEARCH}
          component={OffersSearch}
          options={marketplaceHeader({ title: t.screenNames.offers })}
        />
        <Stack.Screen
          name={MarketplaceFlowScreen.PRODUCT_SEARCH_MAIN}
          component={ProductSearchMain}
          options={productSearchHeader}
        />
        <Stack.Screen
          name={MarketplaceFlowScreen.PRODUCT_DETAIL}
          component={ProductDetail}
          options={productDetailHeader(t)}
        />
      </Stack.Navigator>
    </PortalProvider>
  );
}
