/*
 * Stacks the walkthrough, the phone entry and the access code screen, and chooses the first of
 * them by a route parameter. The screens lead on through the navigation port, so their order of
 * visit is not decided here.
 */
import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { stackHeader } from '@/components/headers/stackHeader';
import { OnboardingFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { ValidateAccessCode } from './ValidateAccessCode';
import { ValidatePhone } from './ValidatePhone';
import { Walkthrough } from './Walkthrough';

const Stack = createStackNavigator();

/** What a person sees who is not signed in. */
export function OnboardingNavigator() {
  const { t } = useTranslation();
  // With `skipWalkthrough` set the stack starts at the phone entry, and no walkthrough lies
  // beneath it to go back to.
  const { skipWalkthrough } = useParams(RootFlowName.ONBOARDING);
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
