import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps, ComponentType } from 'react';
import type { ServicePaymentFlow } from '@/domain/services/account';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { slidingStack } from '@/navigation/stackOptions';
import type { Texts } from '@/texts/esMxLocale';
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
import { movementsHeader, onboardingHeader, servicesHeader, titleHeader } from './shared/headers';
import { StackWatcher, type WatchedStack } from './StackWatcher';
import { TopUpFlowNavigator } from './topUp/TopUpFlowNavigator';

const Stack = createStackNavigator();

const byName = ({ route }: { route: { params?: { name?: string } } }) => titleHeader(route.params?.name ?? '');

/** An iPhone's swipe would carry the card away and snap back. */
const ledByButtons: StackNavigationOptions = { gestureEnabled: false };

type Options = ComponentProps<typeof Stack.Screen>['options'];

function screensOf(t: Texts): [Route, ComponentType, Options?][] {
  const activateService = titleHeader(t.serviceAndChargesWelcomeScreen.activateService);
  return [
    [Route.SERVICE_AND_CHARGES_MAIN_HOME, ServiceAndChargesHomeScreen, servicesHeader],
    [Route.SERVICE_AND_CHARGES_MAIN_ERROR, ServiceAndChargesActivateErrorScreen],

    [Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_FORM, ServiceAndChargesActivateFormScreen, activateService],
    [Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_SUCCESS, ServiceAndChargesActivateSuccessScreen],
    [Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_ERROR, ServiceAndChargesActivateErrorScreen],

    [Route.SERVICE_AND_CHARGES_BILLERS, ServiceAndChargesBillersScreen, byName],
    [Route.SERVICE_AND_CHARGES_ENTRETAINMENT_BILLERS, ServiceAndChargesEntertainmentsBillersScreen, byName],
    [Route.SERVICE_AND_CHARGES_BILLERS_GROUP, ServiceAndChargesBillersGroupScreen, byName],
    [Route.SERVICE_AND_CHARGES_REFERENCE, ServiceAndChargesReference, activateService],
    [Route.SERVICE_AND_CHARGES_SCAN_BARCODE, ServiceAndChargesScanBarcodeScreen],
    [Route.SERVICE_AND_CHARGES_GENERAL_ERROR, ServiceAndChargesErrorScreen],
    [Route.TOP_UP, TopUpFlowNavigator],

    [Route.SERVICE_AND_CHARGES_PAYMENT_DETAIL, ServiceAndChargesPaymentDetail, activateService],
    [Route.SERVICE_AND_CHARGES_CHARGE, ServiceAndChargesChargeScreen],
    [Route.SERVICE_AND_CHARGES_CHARGE_RESULT, ServiceAndChargesChargeResult, ledByButtons],
    [Route.SERVICE_AND_CHARGES_PENDING_TRANSACTION, ServiceAndChargesPendingTransactionScreen],
    [Route.SERVICE_AND_CHARGES_PAYMENT_ERROR, ServiceAndChargesPaymentTransactionError, ledByButtons],

    [
      Route.SERVICE_AND_CHARGES_TRANSACTION_DETAIL,
      ServiceAndChargesTransactionDetailScreen,
      titleHeader(t.serviceAndChargesCommon.reciept),
    ],
    [Route.SERVICE_AND_CHARGES_SHARE_PROOF_OF_PAYMENT, ServiceAndChargesShareProofOfPayment],
    [Route.SERVICE_AND_CHARGES_SHARE_SUCCESS, ServiceAndChargesShareSuccess],

    [
      Route.SERVICE_AND_CHARGES_ADD_FOUNDS,
      ServiceAndChargesAddFounds,
      titleHeader(t.serviceAndChargesAddFoundsScreen.title),
    ],
    [
      Route.SERVICE_AND_CHARGES_SPEI_TRANSFER,
      ServiceAndChargesSPEITransferScreen,
      titleHeader(t.serviceAndChargesSPEITransferScreen.title),
    ],
    [
      Route.SERVICE_AND_CHARGES_BANKS_LIST,
      ServiceAndChargesBanksList,
      titleHeader(t.serviceAndChargesBanksList.screenTitle),
    ],
    [Route.SERVICE_AND_CHARGES_BANK_BRANCH, ServiceAndChargesBankBranchScreen],
    [
      Route.SERVICE_AND_CHARGES_BANK_DEPOSIT,
      ServiceAndChargesBankDeposit,
      titleHeader(t.serviceAndChargesBankDeposit.screenTitle),
    ],
    [Route.SERVICE_AND_CHARGES_REGISTER_PAYMENT_SUCCESS, ServiceAndChargesRegisterPaymentSuccessScreen, ledByButtons],
    [Route.SERVICE_AND_CHARGES_REGISTER_PAYMENT_ERROR, ServiceAndChargesRegisterPaymentErrorScreen],

    [Route.SERVICE_AND_CHARGES_MOVEMENTS, ServiceAndChargesMovementsScreen, movementsHeader],
    [Route.SERVICE_AND_CHARGES_SEARCH_TRANSACTION, ServiceAndChargesSearchTransactionScreen],
  ];
}

interface ServicesStackProps extends WatchedStack {
  tosUrls: ServicePaymentFlow['tosUrls'];
}

export function ServicesStack({ tosUrls, ...watched }: ServicesStackProps) {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      initialRouteName={watched.start}
      screenOptions={slidingStack}
      layout={({ state, navigation, children }) => (
        <StackWatcher
          {...watched}
          routes={state.routes}
          onStart={(name) => {
            if (name) navigation.reset({ index: 0, routes: [{ name }] });
            watched.onStart(name);
          }}
        >
          {children}
        </StackWatcher>
      )}
    >
      {screensOf(t).map(([name, component, options]) => (
        <Stack.Screen key={name} {...{ name, component, options }} />
      ))}
      <Stack.Screen name={Route.SERVICE_AND_CHARGES_ONBOARDING_WELCOME} options={onboardingHeader}>
        {() => <ServiceAndChargesWelcomeScreen tosUrls={tosUrls} />}
      </Stack.Screen>
      <Stack.Screen name={Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_PENDING} options={ledByButtons}>
        {() => <ServiceAndChargesActivatePendingScreen onRefresh={() => watched.onStart()} />}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
