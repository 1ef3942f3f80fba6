import type { QueryClient } from '@tanstack/react-query';
import { componentPorts } from '@/components/componentPorts';
import { getPlatform } from '@/platform/getPlatform';
import { settings } from '@/config/settings';
import { AfterSalesRepositoryApi } from '@/infrastructure/repositories/AfterSalesRepositoryApi';
import { BannersRepositoryApi } from '@/infrastructure/repositories/BannersRepositoryApi';
import { BasketsRepositoryApi } from '@/infrastructure/repositories/BasketsRepositoryApi';
import { BillersRepositoryApi } from '@/infrastructure/repositories/BillersRepositoryApi';
import { BillingRepositoryApi } from '@/infrastructure/repositories/BillingRepositoryApi';
import { BusinessRespositoryApi } from '@/infrastructure/repositories/BusinessRespositoryApi';
import { CompanyRespositoryApi } from '@/infrastructure/repositories/CompanyRespositoryApi';
import { CouponsRepositoryApi } from '@/infrastructure/repositories/CouponsRepositoryApi';
import { FinancesRepositoryApi } from '@/infrastructure/repositories/FinancesRepositoryApi';
import { GiroInterfaceRepositoryApi } from '@/infrastructure/repositories/GiroInterfaceRepositoryApi';
import { MarketplaceManagementRepositoryApi } from '@/infrastructure/repositories/MarketplaceManagementRepositoryApi';
import { MarketplaceRepositoryFake } from '@/infrastructure/repositories/MarketplaceRepositoryFake';
import { MetaRepositoryApi } from '@/infrastructure/repositories/MetaRepositoryApi';
import { OrdersRepositoryApi } from '@/infrastructure/repositories/OrdersRepositoryApi';
import { PaymentsRepositoryApi } from '@/infrastructure/repositories/PaymentsRepositoryApi';
import { ProductsRepositoryApi } from '@/infrastructure/repositories/ProductsRepositoryApi';
import { PropagaInterfaceRepositoryApi } from '@/infrastructure/repositories/PropagaInterfaceRepositoryApi';
import { PublicHolidaysRepositoryApi } from '@/infrastructure/repositories/PublicHolidaysRepositoryApi';
import { ServicePaymentRepositoryApi } from '@/infrastructure/repositories/ServicePaymentRepositoryApi';
import { TerminalTolvekRepositoryApi } from '@/infrastructure/repositories/TerminalTolvekRepositoryApi';
import { TransactionsRepositoryApi } from '@/infrastructure/repositories/TransactionsRepositoryApi';
import { AnalyticsFirebase } from '@/infrastructure/services/AnalyticsFirebase';
import { AppsFlyerNative } from '@/infrastructure/services/AppsFlyerNative';
import { AsyncStorageNative } from '@/infrastructure/services/AsyncStorageNative';
import { BrazeNative } from '@/infrastructure/services/BrazeNative';
import { ClipboardNative } from '@/infrastructure/services/ClipboardNative';
import { ClockTimeout } from '@/infrastructure/services/ClockTimeout';
import { CloudMessagingNative } from '@/infrastructure/services/CloudMessagingNative';
import { ContactManagerNative } from '@/infrastructure/services/ContactManagerNative';
import { ContentfulApi } from '@/infrastructure/services/ContentfulApi';
import { CrashlyticsFirebase } from '@/infrastructure/services/CrashlyticsFirebase';
import { DateServiceLocal } from '@/infrastructure/services/DateServiceLocal';
import { DeepLinkingImpl } from '@/infrastructure/services/DeepLinkingImpl';
import { EmailManagerNative } from '@/infrastructure/services/EmailManagerNative';
import { ImagePickerNative } from '@/infrastructure/services/ImagePickerNative';
import { KeyboardNative } from '@/infrastructure/services/KeyboardNative';
import { LocationManagerDevice } from '@/infrastructure/services/LocationManagerDevice';
import { NetworkServiceNative } from '@/infrastructure/services/NetworkServiceNative';
import { PlaceAutocompleterGooglePlaces } from '@/infrastructure/services/PlaceAutocompleterGooglePlaces';
import { RandomUuid } from '@/infrastructure/services/RandomUuid';
import { StorageEncrypted } from '@/infrastructure/services/StorageEncrypted';
import { UploadFileToS3 } from '@/infrastructure/services/UploadFileToS3';
import { AuthApi } from '@/infrastructure/session/AuthApi';
import { createNavigationNative } from '@/navigation/createNavigationNative';
import {
  createUseHeaderHeightNative,
  createUseIsFocusedNative,
  createUseParamsNative,
  createUseSafeAreaNative,
} from '@/navigation/screenAccessors';
import type { DependencyContainer } from '@/ports/DependencyContainer';

/** Every port of the application, built once, before any screen exists. Nothing is read or sent here. */
export function createDependenciesApp(queryClient: QueryClient): DependencyContainer {
  const { GOOGLE_PLACES_API_KEY_ANDROID, GOOGLE_PLACES_API_KEY_IOS } = settings;
  const placesKey = getPlatform().isAndroid ? GOOGLE_PLACES_API_KEY_ANDROID : GOOGLE_PLACES_API_KEY_IOS;

  const localStorage = new StorageEncrypted();
  const random = new RandomUuid();
  const analytics = new AnalyticsFirebase();
  const crashlytics = new CrashlyticsFirebase();
  const auth = new AuthApi(localStorage, random, analytics, queryClient, crashlytics);
  const marketplaceManagementRepository = new MarketplaceManagementRepositoryApi(auth);

  return {
    ...componentPorts,
    imagePicker: new ImagePickerNative(),
    keyboard: new KeyboardNative(),
    useHeaderHeight: createUseHeaderHeightNative(),
    useNavigation: createNavigationNative(),
    useParams: createUseParamsNative(),
    useSafeArea: createUseSafeAreaNative(),
    locationManager: new LocationManagerDevice(),
    emailManager: new EmailManagerNative(),
    contactManager: new ContactManagerNative(),
    placeAutocompleter: new PlaceAutocompleterGooglePlaces(placesKey),
    auth,
    clock: new ClockTimeout(),
    localStorage,
    billersRepository: new BillersRepositoryApi(auth),
    companyRepository: new CompanyRespositoryApi(auth, random),
    transactionsRepository: new TransactionsRepositoryApi(auth, random),
    marketplaceRepository: new MarketplaceRepositoryFake(),
    productsRepository: new ProductsRepositoryApi(auth),
    basketsRepository: new BasketsRepositoryApi(auth),
    couponsRepository: new CouponsRepositoryApi(auth),
    ordersRepository: new OrdersRepositoryApi(auth),
    paymentsRepository: new PaymentsRepositoryApi(auth),
    metaRepository: new MetaRepositoryApi(),
    billingRepository: new BillingRepositoryApi(auth),
    businessRepository: new BusinessRespositoryApi(auth),
    random,
    useIsFocused: createUseIsFocusedNative(),
    analytics,
    asyncStorage: new AsyncStorageNative(),
    uploadFileToS3: new UploadFileToS3(marketplaceManagementRepository),
    cloudMessaging: new CloudMessagingNative(),
    contentful: new ContentfulApi(),
    dateService: new DateServiceLocal(),
    clipboard: new ClipboardNative(),
    networkService: new NetworkServiceNative(),
    deepLinking: new DeepLinkingImpl(),
    terminalTolvekRepository: new TerminalTolvekRepositoryApi(auth),
    braze: new BrazeNative(),
    publicHolidaysRepository: new PublicHolidaysRepositoryApi(auth),
    bannersRepository: new BannersRepositoryApi(auth),
    appsFlyer: new AppsFlyerNative(),
    marketplaceManagementRepository,
    crashlytics,
    afterSalesRepository: new AfterSalesRepositoryApi(auth, crashlytics),
    servicePaymentRepository: new ServicePaymentRepositoryApi(auth),
    financesRepository: new FinancesRepositoryApi(auth),
    propagaInterfaceRepository: new PropagaInterfaceRepositoryApi(auth),
    giroInterfaceRepository: new GiroInterfaceRepositoryApi(auth),
  };
}
