import type { NavigationKey } from '@/navigation/flows';
import type { RouteParams } from '@/navigation/routeParams';
import { port, useContainer } from './container';

export const useImagePicker = port('useImagePicker', 'imagePicker');
export const useKeyboard = port('useKeyboard', 'keyboard');
export const useLocationManager = port('useLocationManager', 'locationManager');
export const useEmailManager = port('useEmailManager', 'emailManager');
export const useContactManager = port('useContactManager', 'contactManager');
export const usePlaceAutocompleter = port('usePlaceAutocompleter', 'placeAutocompleter');
export const useSliderComponent = port('useSliderComponent', 'WalkthroughSlider');
export const useAnimationComponent = port('useAnimationComponent', 'Animation');
export const useAuth = port('useAuth', 'auth');
export const useClock = port('useClock', 'clock');
export const useRandom = port('useRandom', 'random');
export const useBillersRepository = port('useBillersRepository', 'billersRepository');
export const useCompanyRepository = port('useCompanyRepository', 'companyRepository');
export const useTransactionsRepository = port('useTransactionsRepository', 'transactionsRepository');
export const useMarketplaceRepository = port('useMarketplaceRepository', 'marketplaceRepository');
export const useProductsRepository = port('useProductsRepository', 'productsRepository');
export const useBasketsRepository = port('useBasketsRepository', 'basketsRepository');
export const useCouponsRepository = port('useCouponsRepository', 'couponsRepository');
export const useOrdersRepository = port('useOrdersRepository', 'ordersRepository');
export const usePaymentsRepository = port('usePaymentsRepository', 'paymentsRepository');
export const useMetaRepository = port('useMetaRepository', 'metaRepository');
export const useBillingRepository = port('useBillingRepository', 'billingRepository');
export const useBusinessRepository = port('useBusinessRepository', 'businessRepository');
export const useBottomSheetComponent = port('useBottomSheetComponent', 'BottomSheet');
export const useExternalBottomSheet = port('useExternalBottomSheet', 'ExternalBottomSheet');
export const useAnalytics = port('useAnalytics', 'analytics');
export const useUploadFileToS3 = port('useUploadFileToS3', 'uploadFileToS3', 'UploadFileToS3');
export const useCloudMessaging = port('useCloudMessaging', 'cloudMessaging');
export const useMapWithSliderComponent = port('useMapWithSliderComponent', 'MapWithSlider');
export const useContentful = port('useContentful', 'contentful');
export const useDateService = port('useDateService', 'dateService');
export const useClipboard = port('useClipboard', 'clipboard');
export const useCarouselComponent = port('useCarouselComponent', 'Carousel');
export const useNetworkService = port('useNetworkService', 'networkService');
export const useDeepLinking = port('useDeepLinking', 'deepLinking');
export const useTerminalTolvekRepository = port('useTerminalTolvekRepository', 'terminalTolvekRepository');
export const useBraze = port('useBraze', 'braze');
export const usePublicHolidaysRepository = port('usePublicHolidaysRepository', 'publicHolidaysRepository');
export const useComponentCarousel = port('useComponentCarousel', 'ComponentCarousel');
export const useBannersRepository = port('useBannersRepository', 'bannersRepository');
export const useAppsFlyer = port('useAppsFlyer', 'appsFlyer');
export const useMarketplaceManagementRepository = port(
  'useMarketplaceManagementRepository',
  'marketplaceManagementRepository',
);
export const useCrashlytics = port('useCrashlytics', 'crashlytics');
export const useAfterSalesRepository = port('useAfterSalesRepository', 'afterSalesRepository');
export const useServicePaymentRepository = port('useServicePaymentRepository', 'servicePaymentRepository');
export const useFinancesRepository = port('useFinancesRepository', 'financesRepository');
export const usePropagaRepository = port('usePropagaInterfaceRepository', 'propagaInterfaceRepository');
export const useGiroRepository = port('useGiroInterfaceRepository', 'giroInterfaceRepository');

/** The flows of the calling screen: steps are answered from its place in the application. */
export const useNavigation = <K extends NavigationKey>(key: K) => useContainer('useNavigation').useNavigation(key);

/** The params of the calling screen, which names its route to get their type. */
export const useParams = <R extends keyof RouteParams>(_route: R) =>
  useContainer('useParams').useParams() as RouteParams[R];

export const useSafeArea = () => useContainer('useSafeArea').useSafeArea();

export const useIsFocused = () => useContainer('useIsFocused').useIsFocused();

export const useHeaderHeight = () => useContainer('useHeaderHeight').useHeaderHeight();
