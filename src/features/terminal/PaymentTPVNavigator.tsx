import { createStackNavigator, HeaderStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { HeaderType, marketplaceHeader } from '@/components/marketplace/MarketplaceHeader';
import { PaymentTPVFlowScreen, RootFlowName } from '@/navigation/routes';
import { horizontalStack } from '@/navigation/stackOptions';
import { useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { StatusTransaction } from './charge/StatusTransaction';

const Stack = createStackNavigator();

const screenOptions: StackNavigationOptions = {
  ...horizontalStack,
  headerStyleInterpolator: HeaderStyleInterpolators.forSlideLeft,
};

export function PaymentTPVNavigator() {
  const { t } = useTranslation();
  const sale = useParams(RootFlowName.PAYMENT_TPV);
  return (
    <Stack.Navigator screenOptions={screenOptions}>
      <Stack.Screen
        name={PaymentTPVFlowScreen.START_TRANSACTION}
        component={StatusTransaction}
        initialParams={sale}
        options={marketplaceHeader({
          type: HeaderType.PRODUCT_NO_BACK_BUTTON,
          title: t.tpvTransaction.title,
          searchEnabled: false,
          basketEnabled: false,
          onPressAction: () => undefined,
        })}
      />
    </Stack.Navigator>
  );
}
