import { PortalProvider } from '@gorhom/portal';
import { createStackNavigator } from '@react-navigation/stack';
import { HelpFlowScreen } from '@/navigation/routes';
import { slidingStack } from '@/navigation/stackOptions';
import { useTranslation } from '@/texts/TranslationProvider';
import { blueHeader } from './help/Header';
import { Help } from './help/Help';

const Stack = createStackNavigator();

export function HelpNavigator() {
  const { t } = useTranslation();
  return (
    <PortalProvider>
      <Stack.Navigator screenOptions={{ ...slidingStack, headerShown: true, header: blueHeader }}>
        <Stack.Screen name={HelpFlowScreen.HELP} component={Help} options={{ title: t.help.title }} />
      </Stack.Navigator>
    </PortalProvider>
  );
}
