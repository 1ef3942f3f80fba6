import { createStackNavigator } from '@react-navigation/stack';
import { FaqsFlowScreen } from '@/navigation/routes';
import { slidingStack } from '@/navigation/stackOptions';
import { useTranslation } from '@/texts/TranslationProvider';
import { Faqs } from './help/Faqs';
import { blueHeader } from './help/Header';

const Stack = createStackNavigator();

export function FaqsNavigator() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={{ ...slidingStack, headerShown: true, header: blueHeader }}>
      <Stack.Screen name={FaqsFlowScreen.FAQS} component={Faqs} options={{ title: t.help.faqs }} />
    </Stack.Navigator>
  );
}
