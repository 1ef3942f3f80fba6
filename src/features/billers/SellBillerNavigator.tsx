/*
 * Runs the sale of a service as a stack of its own, from the choice of a biller to scanning or
 * filling in the payment. The flow's params decide which screen comes first and are then dealt out
 * to the screens as initial params. Small wrappers tie the shared contents to this flow's
 * navigation, and nothing of the stack mounts until the user's information has been read.
 */
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { createStackNavigator } from '@react-navigation/stack';
import { BLUE_HEADER, stackHeader } from '@/components/headers/stackHeader';
import { isUtility, PaymentMethod } from '@/domain/sales/vocabulary';
import type { RouteParams } from '@/navigation/routeParams';
import { RootFlowName, SellBillerFlowScreen as Route } from '@/navigation/routes';
import type { SellBillerParams } from '@/navigation/saleParams';
import { horizontalStack } from '@/navigation/stackOptions';
import { useNavigation, useParams } from '@/ports/accessors';
import { useGetUserInformation } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { CashOrCard } from './choice/CashOrCard';
import { ChooseBillerContent } from './choice/ChooseBillerContent';
import { ChooseUtilitySubcategory } from './choice/ChooseUtilitySubcategory';
import { PayBillerContent } from './form/PayBillerContent';
import { ScanBarcodeContent } from './scan/ScanBarcodeContent';
import { Unread } from './Unread';

/**
 * The three excluded names have no screen in this stack, so they are kept out of its param types.
 */
const Stack = createStackNavigator<Pick<RouteParams, Exclude<Route, 'UTILITY' | 'TOP_UP' | 'GIFT_CARD'>>>();

/**
 * Declared at module level to keep one identity: a component created inside the navigator's render
 * would be mounted anew each time and lose its state.
 */
function ChooseBiller() {
  const { currentFlow } = useNavigation(RootFlowName.SELL_BILLER);
  return (
    <ChooseBillerContent
      pushToPayBiller={currentFlow.pushToPayBiller}
      pushToScanBarcode={currentFlow.pushToScanBarcode}
    />
  );
}

function SellBillerScanBarcode() {
  const { currentFlow } = useNavigation(RootFlowName.SELL_BILLER);
  return (
    <ScanBarcodeContent
      pushToPayBiller={currentFlow.pushToPayBiller}
      goToPreviousScreen={currentFlow.goToPreviousScreen}
    />
  );
}

const PayBiller = () => <PayBillerContent />;

/**
 * The choice is skipped only when method, biller and variant are all given. A utility with a
 * biller but no variant, for example, starts at the subcategories, and any other category at the
 * list of billers.
 */
function firstRoute({ category, paymentMethod, billerId, variantId, isBarCode }: SellBillerParams) {
  if (paymentMethod && billerId && variantId) return isBarCode ? Route.SCAN_BARCODE : Route.PAY_BILLER;
  return isUtility(category) ? Route.CHOOSE_UTILITY_SUBCATEGORY : Route.CHOOSE_BILLER;
}

export function SellBillerNavigator() {
  const { t } = useTranslation();
  const params = useParams(RootFlowName.SELL_BILLER);
  const { currentFlow } = useNavigation(RootFlowName.SELL_BILLER);
  const user = useGetUserInformation();
  // Comes after the hooks and before the stack, and keeps a way back while there is no user to
  // show it for.
  if (!user.userInformation) return <Unread read={user} onGoBack={currentFlow.goToPreviousScreen} />;

  // Renamed, because the screens take the variant as billerVariantId.
  const { category, billerId, variantId: billerVariantId } = params;
  // The screens are given card; the paymentMethod in the params only helps to choose the first
  // screen.
  const payingWith = PaymentMethod.CARD;
  const titled = (title = '') => ({ headerShown: true, title });
  // The portal host lies outside the stack, so what is sent to "bottom-sheet" is not drawn within
  // a single screen. The biller screen's options are a function because its subcategory arrives
  // with the route's params, when the screen is pushed.
  return (
    <PortalProvider>
      <PortalHost name="bottom-sheet" />
      <Stack.Navigator
        initialRouteName={firstRoute(params)}
        screenOptions={{
          ...horizontalStack,
          ...stackHeader({ ...BLUE_HEADER, shadow: true, canGoBack: true, onResetToStart: currentFlow.resetToStart }),
        }}
      >
        <Stack.Screen
          name={Route.CASH_OR_CARD}
          getComponent={() => CashOrCard}
          initialParams={{ category }}
          options={titled(t.servicePayable.title(category))}
        />
        <Stack.Screen
          name={Route.CHOOSE_UTILITY_SUBCATEGORY}
          getComponent={() => ChooseUtilitySubcategory}
          initialParams={{ payingWith, category }}
          options={titled(t.servicePayable.title(category))}
        />
        <Stack.Screen
          name={Route.CHOOSE_BILLER}
          component={ChooseBiller}
          initialParams={{ payingWith, category }}
          options={({ route }) => titled(t.servicePayable.title(category, route.params.subcategory))}
        />
        <Stack.Screen
          name={Route.SCAN_BARCODE}
          component={SellBillerScanBarcode}
          initialParams={{ billerId, billerVariantId, payingWith }}
        />
        <Stack.Screen
          name={Route.PAY_BILLER}
          component={PayBiller}
          initialParams={{ billerId, billerVariantId, category, payingWith }}
        />
      </Stack.Navigator>
    </PortalProvider>
  );
}
