import { createStackNavigator } from '@react-navigation/stack';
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
import { ProductDetail } from '@/features/catalogue/ProductDetail';
import { ProductSearch } from '@/features/catalogue/ProductSearch';
import { ProductSearchMain } from '@/features/catalogue/ProductSearchMain';
import { RegisterBusiness } from '@/features/terminal/RegisterBusiness';
import { RegisterFiscalData } from '@/features/terminal/RegisterFiscalData';
import { ScanBarcodeMkt } from '@/features/billers/ScanBarcodeMkt';
import { SuccessRegisterBusiness } from '@/features/terminal/SuccessRegisterBusiness';
import { SuccessRegisterFiscalData } from '@/features/terminal/SuccessRegisterFiscalData';
import { MarketplaceFlowScreen as Route } from '@/navigation/routes';
import { stackOptions } from '@/navigation/stackOptions';
import { HomeTabScreenNavigator } from './HomeTabScreenNavigator';

const Stack = createStackNavigator();

export function MarketplaceNavigator() {
  return (
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen name={Route.RESTOCK} getComponent={() => HomeTabScreenNavigator} />
      <Stack.Screen name={Route.PRODUCT_SEARCH} getComponent={() => ProductSearch} />
      <Stack.Screen name={Route.PRODUCT_SEARCH_MAIN} getComponent={() => ProductSearchMain} />
      <Stack.Screen name={Route.CATEGORY_SEARCH} getComponent={() => CategorySearch} />
      <Stack.Screen name={Route.NEW_RELEASES} getComponent={() => NewReleases} />
      <Stack.Screen name={Route.BRAND_SEARCH} getComponent={() => BrandSearch} />
      <Stack.Screen name={Route.OFFERS_SEARCH} getComponent={() => OffersSearch} />
      <Stack.Screen name={Route.FAVORITES_SEARCH} getComponent={() => FavoritesSearch} />
      <Stack.Screen name={Route.PRODUCT_DETAIL} getComponent={() => ProductDetail} />
      <Stack.Screen name={Route.POS_TERMINAL} getComponent={() => POSTerminal} />
      <Stack.Screen name={Route.AMOUNTS} getComponent={() => Amounts} />
      <Stack.Screen name={Route.REGISTER_BUSINESS} getComponent={() => RegisterBusiness} />
      <Stack.Screen name={Route.REGISTER_FISCAL_DATA} getComponent={() => RegisterFiscalData} />
      <Stack.Screen name={Route.SUCCESS_REGISTER_BUSINESS} getComponent={() => SuccessRegisterBusiness} />
      <Stack.Screen name={Route.SUCCESS_REGISTER_FISCAL_DATA} getComponent={() => SuccessRegisterFiscalData} />
      <Stack.Screen name={Route.TPV_PAYMENT} getComponent={() => ChargeCard} />
      <Stack.Screen name={Route.CHOOSE_BILLER_MKT} getComponent={() => ChooseBillerMkt} />
      <Stack.Screen name={Route.SCAN_BARCODE_MKT} getComponent={() => ScanBarcodeMkt} />
      <Stack.Screen name={Route.PAY_BILLER_MKT} getComponent={() => PayBillerMkt} />
      <Stack.Screen name={Route.ALL_BRANDS} getComponent={() => AllBrands} />
      <Stack.Screen name={Route.CUSTOM_SECTION_PRODUCTS_SEARCH} getComponent={() => CustomSectionSearch} />
      <Stack.Screen name={Route.BUYTPV} getComponent={() => BuyTPV} />
    </Stack.Navigator>
  );
}
