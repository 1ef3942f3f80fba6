import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { stackHeader } from '../../components/headers/stackHeader';
import { NotBuiltYet } from '../../components/NotBuiltYet';
import { OnboardingFlowScreen as Route, RootFlowName } from '../../navigation/routes';
import { useParams } from '../../ports/accessors';
import { useTranslation } from '../../texts/TranslationProvider';
import { ValidateAccessCode } from './ValidateAccessCode';
import { ValidatePhone } from './ValidatePhone';

const Stack = createStackNavigator();

const Walkthrough = () => <NotBuiltYet flowKey={RootFlowName.ONBOARDING} />;

/** What a person sees who is not signed in. */
export function OnboardingNavigator() {
  const { t } = useTranslation();
  const { skipWalkthrough } = useParams<{ skipWalkthrough?: boolean }>(RootFlowName.ONBOARDING);
  return (
    <Stack.Navigator
      initialRouteName={skipWalkthrough ? Route.VALIDATE_PHONE : Route.WALKTHROUGH}
      screenOptions={{
        title: t.screenNames.register,
        cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
        ...stackHeader({ title: undefined }),
      }}
    >
      <Stack.Screen name={Route.WALKTHROUGH} component={Walkthrough} options={{ headerShown: false }} />
      <Stack.Screen name={Route.VALIDATE_PHONE} component={ValidatePhone} />
      <Stack.Screen name={Route.VALIDATE_ACCESS_CODE} component={ValidateAccessCode} />
    </Stack.Navigator>
  );
}
