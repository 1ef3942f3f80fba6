import { PortalProvider } from '@gorhom/portal';
import { CardStyleInterpolators, createStackNavigator, HeaderStyleInterpolators } from '@react-navigation/stack';
import { marketplaceHeader } from '@/components/marketplace/MarketplaceHeader';
import { productDetailHeader } from '@/components/marketplace/productDetailHeader';
import { MarketplaceFlowScreen, OffersFlowScreen } from '@/navigation/routes';
import { stackOptions } from '@/navigation/stackOptions';
import { useTranslation } from '@/texts/TranslationProvider';
import { OffersSearch } from './OffersSearch';
import { ProductDetail } from './ProductDetail';

const Stack = createStackNavigator();

/** The offers as the side menu opens them. */
export function OffersNavigator() {
  const { t } = useTranslation();
  return (
    <PortalProvider>
      <Stack.Navigator
        screenOptions={{
          ...stackOptions,
          cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
          headerStyleInterpolator: HeaderStyleInterpolators.forSlideLeft,
        }}
      >
        <Stack.Screen
          name={OffersFlowScreen.OFFERS_SEARCH}
          component={OffersSearch}
          options={marketplaceHeader({ title: t.screenNames.offers })}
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
