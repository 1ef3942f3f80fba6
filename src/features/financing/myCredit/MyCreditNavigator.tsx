import { createStackNavigator } from '@react-navigation/stack';
import {
  HomeFlowScreen,
  MY_CREDIT_FLOW_SCREENS as Lender,
  MY_CREDIT_PROPAGA_FLOW_SCREENS as Route,
} from '@/navigation/routes';
import { stackOptions } from '@/navigation/stackOptions';
import { useParams } from '@/ports/accessors';
import { MyCreditHeader } from './MyCreditHeader';
import { MyCreditPropaga } from './MyCreditPropaga';
import { MyCreditPropagaWebView } from './MyCreditPropagaWebView';

const Stack = createStackNavigator();
const PropagaStack = createStackNavigator();

export function MyCreditNavigator() {
  const { creditProvider = Lender.PROPAGA } = useParams(HomeFlowScreen.MY_CREDIT);
  return (
    <Stack.Navigator initialRouteName={creditProvider} screenOptions={stackOptions}>
      <Stack.Screen name={Lender.PROPAGA} component={MyCreditPropagaNavigator} />
    </Stack.Navigator>
  );
}

function MyCreditPropagaNavigator() {
  const { screen = Route.HOME } = useParams(Lender.PROPAGA);
  return (
    <PropagaStack.Navigator
      initialRouteName={screen}
      screenOptions={{
        ...stackOptions,
        headerShown: true,
        headerMode: 'screen',
        header: ({ navigation }) => <MyCreditHeader onPressLeftIcon={() => navigation.goBack()} />,
      }}
    >
      <PropagaStack.Screen name={Route.HOME} getComponent={() => MyCreditPropaga} />
      <PropagaStack.Screen name={Route.WEBVIEW} getComponent={() => MyCreditPropagaWebView} />
    </PropagaStack.Navigator>
  );
}
