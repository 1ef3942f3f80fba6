import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import { ContactFlowScreen } from '@/navigation/routes';
import { slidingStack } from '@/navigation/stackOptions';
import { ContactWithTolvek } from './help/ContactWithTolvek';
import { HeaderOnlyCross } from './help/HeaderOnlyCross';

const Stack = createStackNavigator();

const header = ({ navigation }: StackHeaderProps) => <HeaderOnlyCross onResetToStart={() => navigation.popToTop()} />;

export const ContactNavigator = () => (
  <Stack.Navigator screenOptions={{ ...slidingStack, headerShown: true, header }}>
    <Stack.Screen name={ContactFlowScreen.CONTACT_TOLVEK} component={ContactWithTolvek} />
  </Stack.Navigator>
);
