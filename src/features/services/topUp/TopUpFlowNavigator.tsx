import { createStackNavigator } from '@react-navigation/stack';
import { ServiceAndChargesFlowScreen, TOP_UP_FLOW_SCREENS as Route } from '@/navigation/routes';
import { slidingStack } from '@/navigation/stackOptions';
import { useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { titleHeader } from '../shared/headers';
import { FrequentContacts } from './FrequentContacts';
import { PhoneNumber } from './PhoneNumber';
import type { TopUpParams } from './routes';
import { SubCategories } from './SubCategories';
import { TopUpBillers } from './TopUpBillers';

const Stack = createStackNavigator<TopUpParams>();

export function TopUpFlowNavigator() {
  const { t } = useTranslation();
  const { providerId, providerName, providerImage } = useParams(ServiceAndChargesFlowScreen.TOP_UP);
  return (
    <Stack.Navigator screenOptions={{ ...slidingStack, ...titleHeader(t.paymentServices.topUp.header.title) }}>
      <Stack.Screen
        name={Route.SUB_CATEGORIES}
        component={SubCategories}
        initialParams={{ providerId, providerName, providerImage }}
      />
      <Stack.Screen name={Route.BILLERS} component={TopUpBillers} />
      <Stack.Screen name={Route.PHONE_NUMBER} component={PhoneNumber} />
      <Stack.Screen name={Route.FREQUENT_CONTACTS} component={FrequentContacts} />
    </Stack.Navigator>
  );
}
