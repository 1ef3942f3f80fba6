/*
 * Holds the amount details in a stack of their own, under a header with a way back.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { PayWithCardFlowScreen } from '@/navigation/routes';
import { stackOptions } from '@/navigation/stackOptions';
import { HeaderOnlyBack } from './headers';
import { AmountDetails } from './walkthrough/AmountDetails';

const Stack = createStackNavigator();

/**
 * The shared options are spread first, so the header settings below win over them.
 */
const screenOptions: StackNavigationOptions = {
  ...stackOptions,
  headerShown: true,
  headerMode: 'screen',
  // With a single screen in this stack, goBack passes to the parent navigator.
  header: ({ navigation }) => <HeaderOnlyBack onGoBack={navigation.goBack} />,
};

export const PayWithCardNavigator = () => (
  <Stack.Navigator screenOptions={screenOptions}>
    <Stack.Screen name={PayWithCardFlowScreen.AMOUNT_DETAILS} component={AmountDetails} />
  </Stack.Navigator>
);
