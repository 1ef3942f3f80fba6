import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import type { TransactionDetailParams } from '@/navigation/accountParams';
import { MyBusinessFlowScreen as Route } from '@/navigation/routes';
import { slidingStack } from '@/navigation/stackOptions';
import { useTranslation } from '@/texts/TranslationProvider';
import { HeaderMyStore } from './sales/HeaderMyStore';
import { MyBusiness } from './sales/MyBusiness';
import { TransactionDetail } from './sales/TransactionDetail';

const Stack = createStackNavigator<{ MY_BUSINESS: undefined; TRANSACTION_DETAIL: TransactionDetailParams }>();

const header = ({ navigation, options }: StackHeaderProps) => (
  <HeaderMyStore title={options.title} onPressAction={() => navigation.goBack()} />
);

/** The shop's sales, and one of them. */
export function MyBusinessNavigator() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={{ ...slidingStack, headerShown: true, header }}>
      <Stack.Screen name={Route.MY_BUSINESS} component={MyBusiness} options={{ title: t.myBusiness.mainTitle }} />
      <Stack.Screen
        name={Route.TRANSACTION_DETAIL}
        component={TransactionDetail}
        options={({ route: { params } }) => ({
          title: params.transactionCategory
            ? t.billerCategory[params.transactionCategory]
            : t.transactionDetail.cardPayment,
        })}
      />
    </Stack.Navigator>
  );
}
