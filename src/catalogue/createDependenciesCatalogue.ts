import { componentPorts } from '@/components/componentPorts';
import { MarketplaceRepositoryFake } from '@/infrastructure/repositories/MarketplaceRepositoryFake';
import { ClipboardNative } from '@/infrastructure/services/ClipboardNative';
import { ClockTimeout } from '@/infrastructure/services/ClockTimeout';
import { DateServiceLocal } from '@/infrastructure/services/DateServiceLocal';
import { ImagePickerNative } from '@/infrastructure/services/ImagePickerNative';
import { KeyboardNative } from '@/infrastructure/services/KeyboardNative';
import { PlaceAutocompleterGooglePlaces } from '@/infrastructure/services/PlaceAutocompleterGooglePlaces';
import { createUseSafeAreaNative } from '@/navigation/screenAccessors';
import type { DependencyContainer } from '@/ports/DependencyContainer';
import {
  createNavigationFake,
  createUseHeaderHeightFake,
  createUseIsFocusedFake,
  createUseParamsFake,
} from './createNavigationFake';
import { AuthFake } from './fakes/AuthFake';
import { BasketsRepositoryFake } from './fakes/BasketsRepositoryFake';
import {
  AfterSalesRepositoryFake,
  BannersRepositoryFake,
  MarketplaceManagementRepositoryFake,
  MetaRepositoryFake,
  PublicHolidaysRepositoryFake,
} from './fakes/configuration';
import {
  AsyncStorageFake,
  ContactManagerFake,
  EmailManagerFake,
  LocationManagerFake,
  RandomFake,
  StorageFake,
} from './fakes/device';
import { FinancesRepositoryFake, GiroInterfaceRepositoryFake, PropagaInterfaceRepositoryFake } from './fakes/financing';
import {
  AnalyticsFake,
  AppsFlyerFake,
  BrazeFake,
  CloudMessagingFake,
  ContentfulFake,
  CrashlyticsFake,
  DeepLinkingFake,
  NetworkServiceFake,
  UploadFileToS3Fake,
} from './fakes/outside';
import { PopUpFake } from './fakes/PopUpFake';
import { ProductsRepositoryFake } from './fakes/ProductsRepositoryFake';
import {
  BillingRepositoryFake,
  CouponsRepositoryFake,
  OrdersRepositoryFake,
  PaymentsRepositoryFake,
} from './fakes/purchases';
import {
  BillersRepositoryFake,
  BusinessRepositoryFake,
  CompanyRepositoryFake,
  TerminalTolvekRepositoryFake,
  TransactionsRepositoryFake,
} from './fakes/sales';
import { ServicePaymentRepositoryFake } from './fakes/ServicePaymentRepositoryFake';

/** The ports as the catalogue fills them: only the search for places reaches a server. */
export function createDependenciesCatalogue(): DependencyContainer {
  return {
    ...componentPorts,
    keyboard: new KeyboardNative(),
    useHeaderHeight: createUseHeaderHeightFake(),
    useNavigation: createNavigationFake(),
    useParams: createUseParamsFake(),
    useSafeArea: createUseSafeAreaNative(),
    clock: new ClockTimeout(),
    useIsFocused: createUseIsFocusedFake(),
    dateService: new DateServiceLocal(),
    clipboard: new ClipboardNative(),
    placeAutocompleter: new PlaceAutocompleterGooglePlaces(),
    imagePicker: new ImagePickerNative(),
    marketplaceRepository: new MarketplaceRepositoryFake(),

    PopUp: PopUpFake,
    auth: new AuthFake(),
    basketsRepository: new BasketsRepositoryFake(),
    productsRepository: new ProductsRepositoryFake(),
    servicePaymentRepository: new ServicePaymentRepositoryFake(),
    metaRepository: new MetaRepositoryFake(),
    publicHolidaysRepository: new PublicHolidaysRepositoryFake(),
    bannersRepository: new BannersRepositoryFake(),
    marketplaceManagementRepository: new MarketplaceManagementRepositoryFake(),
    afterSalesRepository: new AfterSalesRepositoryFake(),
    locationManager: new LocationManagerFake(),
    emailManager: new EmailManagerFake(),
    contactManager: new ContactManagerFake(),
    localStorage: new StorageFake(),
    asyncStorage: new AsyncStorageFake(),
    random: new RandomFake(),
    financesRepository: new FinancesRepositoryFake(),
    propagaInterfaceRepository: new PropagaInterfaceRepositoryFake(),
    giroInterfaceRepository: new GiroInterfaceRepositoryFake(),
    analytics: new AnalyticsFake(),
    crashlytics: new CrashlyticsFake(),
    cloudMessaging: new CloudMessagingFake(),
    contentful: new ContentfulFake(),
    networkService: new NetworkServiceFake(),
    deepLinking: new DeepLinkingFake(),
    braze: new BrazeFake(),
    appsFlyer: new AppsFlyerFake(),
    uploadFileToS3: new UploadFileToS3Fake(),
    couponsRepository: new CouponsRepositoryFake(),
    ordersRepository: new OrdersRepositoryFake(),
    paymentsRepository: new PaymentsRepositoryFake(),
    billingRepository: new BillingRepositoryFake(),
    billersRepository: new BillersRepositoryFake(),
    companyRepository: new CompanyRepositoryFake(),
    transactionsRepository: new TransactionsRepositoryFake(),
    terminalTolvekRepository: new TerminalTolvekRepositoryFake(),
    businessRepository: new BusinessRepositoryFake(),
  };
}
