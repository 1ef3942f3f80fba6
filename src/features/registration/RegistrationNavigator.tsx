/*
 * Lists the screens of the registration flow in one stack and picks the one to open with from the
 * route's params. The three steps about the shop get a shared header with their place in the row
 * and a way out that asks for confirmation. Confirming it resets the flow to the farewell screen
 * and records the cancellation. The whole stack sits inside a portal provider, so content sent
 * through a portal is drawn within this flow.
 */
import { PortalProvider } from '@gorhom/portal';
import { createStackNavigator } from '@react-navigation/stack';
import { stackHeader } from '@/components/headers/stackHeader';
import { EventType } from '@/domain/tracking/analytics';
import { RegistrationFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { horizontalStack } from '@/navigation/stackOptions';
import { useNavigation, useParams } from '@/ports/accessors';
import { useSendAnalyticsEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { AccountCreated } from './AccountCreated';
import { AllSet } from './AllSet';
import { AlmostThere } from './AlmostThere';
import { ClientNetsuiteIdVerification } from './ClientNetsuiteIdVerification';
import { CreatingShop } from './CreatingShop';
import { firstScreen } from './firstScreen';
import { ReactivateAccount } from './ReactivateAccount';
import { SearchYourShopAddress } from './SearchYourShopAddress';
import { SeeYouSoon } from './SeeYouSoon';
import { WelcomeBack } from './WelcomeBack';
import { YourShop } from './YourShop';
import { YourShopAddress } from './YourShopAddress';
import { ZipCodeCheckCoverage } from './ZipCodeCheckCoverage';
import { ZipCodeVerification } from './ZipCodeVerification';

/**
 * Created once, outside the component. A stack made during render would be a new component type
 * each time, and its screens would be mounted afresh and lose their state.
 */
const Stack = createStackNavigator();

/** The registration of a shop, and the way back for a disabled account. */
export function RegistrationNavigator() {
  const { t } = useTranslation();
  // Used only to choose the first screen. The navigator reads its initial route when it mounts, so
  // params that change later do not move the person.
  const params = useParams(RootFlowName.REGISTRATION);
  const { currentFlow } = useNavigation(RootFlowName.REGISTRATION);
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();

  // Handed to the header as its reset action, together with the texts of the modal that asks
  // first. The event is not awaited, so tracking does not delay the way out.
  const navigationToSeeYouSoon = () => {
    currentFlow.resetToSeeYouSoon();
    void sendAnalyticsEvent(EventType.USER_CANCELS_REGISTRATION);
  };

  /** One of the three steps that ask about the shop; leaving them asks first. */
  const createHeader = (index: number, onGoBack?: () => void) => ({
    title: t.screenNames.yourShop,
    headerShown: true,
    ...stackHeader({
      index,
      steps: 3,
      onResetToStart: navigationToSeeYouSoon,
      resetWithModal: true,
      modalTitle: t.register.modalTitle,
      modalDescription: t.register.modalDescription,
      ...(onGoBack && { onGoBack }),
    }),
  });

  // The header index counts from zero: 0, 1 and 2 for the three steps. Only the address step
  // passes its own way back. With the question, the search and the address on the stack, `pop(2)`
  // takes off the address and the search and lands on the question. The other two leave `onGoBack`
  // out altogether instead of passing undefined. Swiping back is turned off while the shop is
  // created, because the save would go on without its screen.
  return (
    <PortalProvider>
      <Stack.Navigator initialRouteName={firstScreen(params)} screenOptions={horizontalStack}>
        <Stack.Screen name={Route.WELCOME_BACK} component={WelcomeBack} />
        <Stack.Screen name={Route.ACCOUNT_CREATED} component={AccountCreated} />
        <Stack.Screen name={Route.ALMOST_THERE} component={AlmostThere} />
        <Stack.Screen name={Route.SEE_YOU_SOON} component={SeeYouSoon} />
        <Stack.Screen name={Route.ZIP_CODE_VERIFICATION} component={ZipCodeVerification} />
        <Stack.Screen name={Route.ZIP_CODE_CHECK_COVERAGE} component={ZipCodeCheckCoverage} />
        <Stack.Screen name={Route.CLIENT_ID_VERIFICATION} component={ClientNetsuiteIdVerification} />
        <Stack.Screen
          name={Route.SEARCH_YOUR_SHOP_ADDRESS}
          component={SearchYourShopAddress}
          options={createHeader(0)}
        />
        <Stack.Screen
          name={Route.YOUR_SHOP_ADDRESS}
          component={YourShopAddress}
          // The search below it has served: back leads to the question before.
          options={({ navigation }) => createHeader(1, () => navigation.pop(2))}
        />
        <Stack.Screen name={Route.YOUR_SHOP} component={YourShop} options={createHeader(2)} />
        <Stack.Screen name={Route.CREATING_SHOP} component={CreatingShop} options={{ gestureEnabled: false }} />
        <Stack.Screen name={Route.ALL_SET} component={AllSet} />
        <Stack.Screen name={Route.REACTIVATE_ACCOUNT} component={ReactivateAccount} />
      </Stack.Navigator>
    </PortalProvider>
  );
}
