import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { stackOptions } from '@/navigation/stackOptions';

/** Screens slide in from the right, each with a header of its own. */
export const slidingStack: StackNavigationOptions = {
  ...stackOptions,
  headerShown: true,
  headerMode: 'screen',
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
};
