import { createStackNavigator } from '@react-navigation/stack';
import { FaqsFlowScreen } from '@/navigation/routes';
import { useTranslation } from '@/texts/TranslationProvider';
import { Faqs } from './help/Faqs';
import { blueHeader } from './help/Header';
import { slidingStack } from './slidingStack';

const Stack = createStackNavigator();

export function FaqsNavigator() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={{ ...slidingStack, header: blueHeader }}>
      <Stack.Screen name={FaqsFlowScreen.FAQS} component={Faqs} options={{ title: t.help.faqs }} />
    </Stack.Navigator>
  );
}
