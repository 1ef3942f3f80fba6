import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';

/** What every stack starts from. */
export const stackOptions: StackNavigationOptions = {
  headerShown: false,
  // In a browser a screen would grow with its content, beyond the window, and nothing in it would scroll.
  cardStyle: { flex: 1 },
};

/** Screens slide in from the right. */
export const horizontalStack: StackNavigationOptions = {
  ...stackOptions,
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
};

/** The same, each screen with its own header. */
export const slidingStack: StackNavigationOptions = { ...horizontalStack, headerMode: 'screen' };
