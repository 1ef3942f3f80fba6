import type { ComponentType } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';
import type { NavigationFlows, NavigationKey } from '@/navigation/flows';
import type { Auth } from './Auth';
import type {
  AsyncStorage,
  Clipboard,
  Clock,
  ContactManager,
  DateService,
  EmailManager,
  ImagePicker,
  Keyboard,
  LocationManager,
  Random,
  Storage,
} from './device';
import type { PlaceAutocompleter } from './places';
import type { Analytics, AppsFlyer, Braze, Crashlytics } from './tracking';
import type { CloudMessaging, Contentful, NetworkService, UploadFileToS3 } from './outside';
import type { DeepLinking } from './deepLinking';
import type {
  AnimationProps,
  BottomActionProps,
  BottomSheetProps,
  CarouselProps,
  CategoryHeaderProps,
  ComponentCarousel,
  ExternalBottomSheetProps,
  MapWithSliderProps,
  PopUpProps,
  WalkthroughSlider,
} from './components';
import type { AfterSalesRepository } from './repositories/AfterSalesRepository';
import type { BannersRepository } from './repositories/BannersRepository';
import type { BasketsRepository } from './repositories/BasketsRepository';
import type { BillersRepository } from './repositories/BillersRepository';
import type { BillingRepository } from './repositories/BillingRepository';
import type { BusinessRepository } from './repositories/BusinessRepository';
import type { CompanyRepository } from './repositories/CompanyRepository';
import type { CouponsRepository } from './repositories/CouponsRepository';
import type { FinancesRepository } from './repositories/FinancesRepository';
import type { GiroInterfaceRepository } from './repositories/GiroInterfaceRepository';
import type { MarketplaceManagementRepository } from './repositories/MarketplaceManagementRepository';
import type { MarketplaceRepository } from './repositories/MarketplaceRepository';
import type { MetaRepository } from './repositories/MetaRepository';
import type { OrdersRepository } from './repositories/OrdersRepository';
import type { PaymentsRepository } from './repositories/PaymentsRepository';
import type { ProductsRepository } from './repositories/ProductsRepository';
import type { PropagaInterfaceRepository } from './repositories/PropagaInterfaceRepository';
import type { PublicHolidaysRepository } from './repositories/PublicHolidaysRepository';
import type { ServicePaymentRepository } from './repositories/ServicePaymentRepository';
import type { TerminalTolvekRepository } from './repositories/TerminalTolvekRepository';
import type { TransactionsRepository } from './repositories/TransactionsRepository';

/** Everything that a screen may ask of the world, built once at start. */
export interface DependencyContainer {
  imagePicker: ImagePicker;
  keyboard: Keyboard;
  useHeaderHeight: () => number;
  useNavigation: <K extends NavigationKey>(key: K) => NavigationFlows<K>;
  useParams: () => object;
  useSafeArea: () => EdgeInsets;
  locationManager: LocationManager;
  emailManager: EmailManager;
  contactManager: ContactManager;
  placeAutocompleter: PlaceAutocompleter;
  WalkthroughSlider: WalkthroughSlider;
  Animation: ComponentType<AnimationProps>;
  auth: Auth;
  clock: Clock;
  localStorage: Storage;
  billersRepository: BillersRepository;
  companyRepository: CompanyRepository;
  transactionsRepository: TransactionsRepository;
  marketplaceRepository: MarketplaceRepository;
  productsRepository: ProductsRepository;
  basketsRepository: BasketsRepository;
  couponsRepository: CouponsRepository;
  ordersRepository: OrdersRepository;
  paymentsRepository: PaymentsRepository;
  metaRepository: MetaRepository;
  billingRepository: BillingRepository;
  businessRepository: BusinessRepository;
  random: Random;
  BottomSheet: ComponentType<BottomSheetProps>;
  ExternalBottomSheet: ComponentType<ExternalBottomSheetProps>;
  BottomAction: ComponentType<BottomActionProps>;
  useIsFocused: () => boolean;
  analytics: Analytics;
  asyncStorage: AsyncStorage;
  uploadFileToS3: UploadFileToS3;
  cloudMessaging: CloudMessaging;
  MapWithSlider: ComponentType<MapWithSliderProps>;
  CategoryHeader: ComponentType<CategoryHeaderProps>;
  contentful: Contentful;
  dateService: DateService;
  clipboard: Clipboard;
  PopUp: ComponentType<PopUpProps>;
  Carousel: ComponentType<CarouselProps>;
  networkService: NetworkService;
  deepLinking: DeepLinking;
  terminalTolvekRepository: TerminalTolvekRepository;
  braze: Braze;
  publicHolidaysRepository: PublicHolidaysRepository;
  ComponentCarousel: ComponentCarousel;
  bannersRepository: BannersRepository;
  appsFlyer: AppsFlyer;
  marketplaceManagementRepository: MarketplaceManagementRepository;
  crashlytics: Crashlytics;
  afterSalesRepository: AfterSalesRepository;
  servicePaymentRepository: ServicePaymentRepository;
  financesRepository: FinancesRepository;
  propagaInterfaceRepository: PropagaInterfaceRepository;
  giroInterfaceRepository: GiroInterfaceRepository;
}
