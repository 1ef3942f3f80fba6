import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ServicePaymentFlow } from '@/domain/services/account';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useTranslation } from '@/texts/TranslationProvider';
import { ServiceAndChargesActivateFormScreen } from './activation/ActivateFormScreen';
import {
  ServiceAndChargesActivateErrorScreen,
  ServiceAndChargesActivatePendingScreen,
  ServiceAndChargesActivateSuccessScreen,
} from './activation/resultScreens';
import { ServiceAndChargesWelcomeScreen } from './activation/WelcomeScreen';
import {
  ServiceAndChargesBillersGroupScreen,
  ServiceAndChargesBillersScreen,
  ServiceAndChargesEntertainmentsBillersScreen,
} from './billers/listScreens';
import { ServiceAndChargesReference } from './billers/Reference';
import { ServiceAndChargesScanBarcodeScreen } from './billers/ScanBarcodeScreen';
import { ServiceAndChargesBankDeposit } from './deposit/BankDeposit';
import {
  ServiceAndChargesRegisterPaymentErrorScreen,
  ServiceAndChargesRegisterPaymentSuccessScreen,
} from './deposit/resultScreens';
import { ServiceAndChargesErrorScreen, ServiceAndChargesPaymentTransactionError } from './errorScreens';
import { ServiceAndChargesAddFounds } from './funds/AddFounds';
import { ServiceAndChargesBankBranchScreen } from './funds/BankBranchScreen';
import { ServiceAndChargesBanksList } from './funds/BanksList';
import { ServiceAndChargesSPEITransferScreen } from './funds/SPEITransferScreen';
import { ServiceAndChargesHomeScreen } from './home/HomeScreen';
import { ServiceAndChargesMovementsScreen } from './movements/MovementsScreen';
import { ServiceAndChargesSearchTransactionScreen } from './movements/SearchTransactionScreen';
import { ServiceAndChargesChargeResult } from './payment/ChargeResult';
import { ServiceAndChargesChargeScreen } from './payment/ChargeScreen';
import { ServiceAndChargesPaymentDetail } from './payment/PaymentDetail';
import { ServiceAndChargesPendingTransactionScreen } from './payment/PendingTransactionScreen';
import { ServiceAndChargesShareProofOfPayment } from './receipt/ShareProofOfPayment';
import { ServiceAndChargesShareSuccess } from './receipt/ShareSuccess';
import { ServiceAndChargesTransactionDetailScreen } from './receipt/TransactionDetailScreen';
import {
  backHeader,
  movementsHeader,
  onboardingHeader,
  servicesHeader,
  slidingStack,
  titleHeader,
} from './shared/headers';
import { StackWatcher, type WatchedStack } from './StackWatcher';
import { TopUpFlowNavigator } from './topUp/TopUpFlowNavigator';

const Stack = createStackNavigator();

const byName = ({ route }: { route: { params?: { name?: string } } }) => backHeader(route.params?.name);

/** An iPhone's swipe would carry the card away and snap back. */
const ledByButtons: StackNavigationOptions = { gestureEnabled: false };

interface ServicesStackProps extends WatchedStack {
  tosUrls: ServicePaymentFlow['tosUrls'];
  onReadAgain: () => void;
}

export function ServicesStack({ tosUrls, onReadAgain, ...watched }: ServicesStackProps) {
  const { t } = useTranslation();
  const activateService = titleHeader(t.serviceAndChargesWelcomeScreen.activateService);

  return (
    <Stack.Navigator
      initialRouteName={watched.start}
      screenOptions={slidingStack}
      layout={({ state, navigation, children }) => (
        <StackWatcher
          {...watched}
          routes={state.routes}
          onStartOver={(name) => navigation.reset({ index: 0, routes: [{ name }] })}
        >
          {children}
        </StackWatcher>
      )}
    >
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_MAIN_HOME}
        component={ServiceAndChargesHomeScreen}
        options={servicesHeader}
      />
      <Stack.Screen name={Route.SERVICE_AND_CHARGES_MAIN_ERROR} component={ServiceAndChargesActivateErrorScreen} />

      <Stack.Screen name={Route.SERVICE_AND_CHARGES_ONBOARDING_WELCOME} options={onboardingHeader}>
        {() => <ServiceAndChargesWelcomeScreen tosUrls={tosUrls} />}
      </Stack.Screen>
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_FORM}
        component={ServiceAndChargesActivateFormScreen}
        options={activateService}
      />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_SUCCESS}
        component={ServiceAndChargesActivateSuccessScreen}
      />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_ERROR}
        component={ServiceAndChargesActivateErrorScreen}
      />
      <Stack.Screen name={Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_PENDING}>
        {() => <ServiceAndChargesActivatePendingScreen onRefresh={onReadAgain} />}
      </Stack.Screen>

      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_BILLERS}
        component={ServiceAndChargesBillersScreen}
        options={byName}
      />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_ENTRETAINMENT_BILLERS}
        component={ServiceAndChargesEntertainmentsBillersScreen}
        options={byName}
      />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_BILLERS_GROUP}
        component={ServiceAndChargesBillersGroupScreen}
        options={byName}
      />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_REFERENCE}
        component={ServiceAndChargesReference}
        options={activateService}
      />
      <Stack.Screen name={Route.SERVICE_AND_CHARGES_SCAN_BARCODE} component={ServiceAndChargesScanBarcodeScreen} />
      <Stack.Screen name={Route.SERVICE_AND_CHARGES_GENERAL_ERROR} component={ServiceAndChargesErrorScreen} />
      <Stack.Screen name={Route.TOP_UP} component={TopUpFlowNavigator} />

      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_PAYMENT_DETAIL}
        component={ServiceAndChargesPaymentDetail}
        options={activateService}
      />
      <Stack.Screen name={Route.SERVICE_AND_CHARGES_CHARGE} component={ServiceAndChargesChargeScreen} />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_CHARGE_RESULT}
        component={ServiceAndChargesChargeResult}
        options={ledByButtons}
      />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_PENDING_TRANSACTION}
        component={ServiceAndChargesPendingTransactionScreen}
      />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_PAYMENT_ERROR}
        component={ServiceAndChargesPaymentTransactionError}
        options={ledByButtons}
      />

      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_TRANSACTION_DETAIL}
        component={ServiceAndChargesTransactionDetailScreen}
        options={titleHeader(t.serviceAndChargesCommon.reciept)}
      />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_SHARE_PROOF_OF_PAYMENT}
        component={ServiceAndChargesShareProofOfPayment}
      />
      <Stack.Screen name={Route.SERVICE_AND_CHARGES_SHARE_SUCCESS} component={ServiceAndChargesShareSuccess} />

      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_ADD_FOUNDS}
        component={ServiceAndChargesAddFounds}
        options={backHeader(t.serviceAndChargesAddFoundsScreen.title)}
      />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_SPEI_TRANSFER}
        component={ServiceAndChargesSPEITransferScreen}
        options={backHeader(t.serviceAndChargesSPEITransferScreen.title)}
      />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_BANKS_LIST}
        component={ServiceAndChargesBanksList}
        options={titleHeader(t.serviceAndChargesBanksList.screenTitle)}
      />
      <Stack.Screen name={Route.SERVICE_AND_CHARGES_BANK_BRANCH} component={ServiceAndChargesBankBranchScreen} />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_BANK_DEPOSIT}
        component={ServiceAndChargesBankDeposit}
        options={titleHeader(t.serviceAndChargesBankDeposit.screenTitle)}
      />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_REGISTER_PAYMENT_SUCCESS}
        component={ServiceAndChargesRegisterPaymentSuccessScreen}
        options={ledByButtons}
      />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_REGISTER_PAYMENT_ERROR}
        component={ServiceAndChargesRegisterPaymentErrorScreen}
      />

      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_MOVEMENTS}
        component={ServiceAndChargesMovementsScreen}
        options={movementsHeader}
      />
      <Stack.Screen
        name={Route.SERVICE_AND_CHARGES_SEARCH_TRANSACTION}
        component={ServiceAndChargesSearchTransactionScreen}
      />
    </Stack.Navigator>
  );
}
