import { PortalHost, PortalProvider } from '@gorhom/portal';
import { createStackNavigator, HeaderStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { BLUE_HEADER, stackHeader } from '@/components/headers/stackHeader';
import { BaseHeader } from '@/components/marketplace/BaseHeader';
import { HeaderLogo } from '@/components/marketplace/HeaderLogo';
import { HeaderType, marketplaceHeader } from '@/components/marketplace/MarketplaceHeader';
import { productSearchHeader } from '@/components/marketplace/MarketplaceHeaderWithSearch';
import { productDetailHeader } from '@/components/marketplace/productDetailHeader';
import { COLORS } from '@/components/tokens/colors';
import { PaymentMethod } from '@/domain/sales/vocabulary';
import { AllBrands } from '@/features/catalogue/AllBrands';
import { Amounts } from '@/features/terminal/Amounts';
import { BrandSearch } from '@/features/catalogue/BrandSearch';
import { BuyTPV } from '@/features/terminal/BuyTPV';
import { CategorySearch } from '@/features/catalogue/CategorySearch';
import { ChargeCard } from '@/features/terminal/ChargeCard';
import { ChooseBillerMkt } from '@/features/billers/ChooseBillerMkt';
import { CustomSectionSearch } from '@/features/catalogue/CustomSectionSearch';
import { FavoritesSearch } from '@/features/catalogue/FavoritesSearch';
import { NewReleases } from '@/features/catalogue/NewReleases';
import { OffersSearch } from '@/features/catalogue/OffersSearch';
import { POSTerminal } from '@/features/terminal/POSTerminal';
import { PayBillerMkt } from '@/features/billers/PayBillerMkt';
import { PaymentsViewInside } from '@/features/billers/PaymentsViewInside';
import { ProductDetail } from '@/features/catalogue/ProductDetail';
import { ProductSearch } from '@/features/catalogue/ProductSearch';
import { ProductSearchMain } from '@/features/catalogue/ProductSearchMain';
import { RegisterBusiness } from '@/features/terminal/RegisterBusiness';
import { RegisterFiscalData } from '@/features/terminal/RegisterFiscalData';
import { ScanBarcodeMkt } from '@/features/billers/ScanBarcodeMkt';
import { SuccessRegisterBusiness } from '@/features/terminal/SuccessRegisterBusiness';
import { SuccessRegisterFiscalData } from '@/features/terminal/SuccessRegisterFiscalData';
import type { RouteParams } from '@/navigation/routeParams';
import { MarketplaceFlowScreen as Route } from '@/navigation/routes';
import { slidingStack } from '@/navigation/stackOptions';
import { useTranslation } from '@/texts/TranslationProvider';
import { HomeTabScreenNavigator } from './HomeTabScreenNavigator';

type Routes = { [R in Route]: R extends keyof RouteParams ? RouteParams[R] : undefined };

const Stack = createStackNavigator<Routes>();

const screenOptions: StackNavigationOptions = {
  ...slidingStack,
  headerStyleInterpolator: HeaderStyleInterpolators.forSlideLeft,
};

const BY_CARD = { payingWith: PaymentMethod.CARD };
const TERMINAL_ACTION = { basketEnabled: false, terminalEnabled: true };

const titled = (title?: string) => marketplaceHeader({ title });

const terminalHomeHeader = marketplaceHeader({ type: HeaderType.HOME, ...TERMINAL_ACTION });

const billersHeader = (title = ''): StackNavigationOptions => ({
  ...stackHeader({ ...BLUE_HEADER, shadow: true }),
  headerShown: true,
  title,
});

const logoHeader: StackNavigationOptions = {
  headerShown: true,
  header: ({ navigation }) => (
    <BaseHeader
      leftIcon="arrow-narrow-left"
      onPressAction={navigation.goBack}
      backgroundColor={COLORS.PRIMARY[600]}
      colorStatusBar={COLORS.PRIMARY[600]}
      iconColor={COLORS.SURFACE[100]}
      searchEnabled={false}
      basketEnabled={false}
    >
      <HeaderLogo width={93} height={21} />
    </BaseHeader>
  ),
};

export function MarketplaceNavigator({ initialRouteName = Route.RESTOCK }: { initialRouteName?: Route }) {
  const { t } = useTranslation();
  const terminalHeader = marketplaceHeader({ title: t.common.myTerminalTolvek, ...TERMINAL_ACTION });
  return (
    <PortalProvider>
      <PortalHost name="carousel" />
      <Stack.Navigator initialRouteName={initialRouteName} screenOptions={screenOptions}>
        <Stack.Screen name={Route.RESTOCK} getComponent={() => HomeTabScreenNavigator} />
        <Stack.Screen name={Route.PRODUCT_SEARCH} getComponent={() => ProductSearch} options={productSearchHeader} />
        <Stack.Screen
          name={Route.PRODUCT_SEARCH_MAIN}
          getComponent={() => ProductSearchMain}
          options={productSearchHeader}
        />
        <Stack.Screen
          name={Route.CATEGORY_SEARCH}
          getComponent={() => CategorySearch}
          options={({ route }) => titled(t.marketplaceCategories[route.params?.category?.name])}
        />
        <Stack.Screen
          name={Route.NEW_RELEASES}
          getComponent={() => NewReleases}
          options={titled(t.newReleases.title)}
        />
        <Stack.Screen
          name={Route.BRAND_SEARCH}
          getComponent={() => BrandSearch}
          options={({ route }) => titled(route.params?.brandName)}
        />
        <Stack.Screen
          name={Route.OFFERS_SEARCH}
          getComponent={() => OffersSearch}
          options={titled(t.screenNames.offers)}
        />
        <Stack.Screen
          name={Route.FAVORITES_SEARCH}
          getComponent={() => FavoritesSearch}
          options={titled(t.screenNames.favorites)}
        />
        <Stack.Screen name={Route.PRODUCT_DETAIL} getComponent={() => ProductDetail} options={productDetailHeader(t)} />
        <Stack.Screen
          name={Route.POS_TERMINAL}
          getComponent={() => POSTerminal}
          options={titled(t.marketplace.posTerminal)}
        />
        <Stack.Screen name={Route.AMOUNTS} getComponent={() => Amounts} options={terminalHeader} />
        <Stack.Screen name={Route.REGISTER_BUSINESS} getComponent={() => RegisterBusiness} />
        <Stack.Screen name={Route.REGISTER_FISCAL_DATA} getComponent={() => RegisterFiscalData} />
        <Stack.Screen
          name={Route.SUCCESS_REGISTER_BUSINESS}
          getComponent={() => SuccessRegisterBusiness}
          options={terminalHomeHeader}
        />
        <Stack.Screen
          name={Route.SUCCESS_REGISTER_FISCAL_DATA}
          getComponent={() => SuccessRegisterFiscalData}
          options={terminalHomeHeader}
        />
        <Stack.Screen name={Route.TPV_PAYMENT} getComponent={() => ChargeCard} options={terminalHeader} />
        <Stack.Screen
          name={Route.CHOOSE_BILLER_MKT}
          getComponent={() => ChooseBillerMkt}
          initialParams={BY_CARD}
          options={({ route: { params } }) =>
            billersHeader(t.servicePayable.title(params.category, params.subcategory))
          }
        />
        <Stack.Screen
          name={Route.BILLER_SERVICES}
          getComponent={() => PaymentsViewInside}
          options={billersHeader(t.common.servicesAndCharges)}
        />
        <Stack.Screen name={Route.SCAN_BARCODE_MKT} getComponent={() => ScanBarcodeMkt} initialParams={BY_CARD} />
        <Stack.Screen name={Route.PAY_BILLER_MKT} getComponent={() => PayBillerMkt} initialParams={BY_CARD} />
        <Stack.Screen name={Route.ALL_BRANDS} getComponent={() => AllBrands} options={titled(t.brands.title)} />
        <Stack.Screen
          name={Route.CUSTOM_SECTION_PRODUCTS_SEARCH}
          getComponent={() => CustomSectionSearch}
          options={({ route }) => titled(route.params?.customSectionName)}
        />
        <Stack.Screen name={Route.BUYTPV} getComponent={() => BuyTPV} options={logoHeader} />
      </Stack.Navigator>
    </PortalProvider>
  );
}
