import { PortalProvider } from '@gorhom/portal';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { BLUE_HEADER, stackHeader } from '@/components/headers/stackHeader';
import { MyAccountFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { slidingStack } from '@/navigation/stackOptions';
import { useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import {
  EditPersonalInformation,
  RegisterClabeAccount,
  RegisterFiscalInformation,
  SuccessRegisterFiscalInformation,
} from './account/forms';
import { MyAccount } from './account/MyAccount';
import { MyPersonalInformation } from './account/MyPersonalInformation';
import { MyTolvekTerminal } from './account/MyTolvekTerminal';
import { AddCreditCard } from './cards/AddCreditCard';
import { MyCreditCards } from './cards/MyCreditCards';
import { MyBusinessInformationNavigator } from './shop/MyBusinessInformationNavigator';

const Stack = createStackNavigator();

const ownHeader = { headerShown: false };

/** Opens on the first route that it has: with `initialScreen` there is no menu to go back to. */
export function MyAccountNavigator() {
  const { t } = useTranslation();
  const [{ initialScreen }] = useState(useParams(RootFlowName.MY_ACCOUNT));
  const has = (page: Route) => !initialScreen || initialScreen === page;
  const header = stackHeader({ ...BLUE_HEADER, title: t.screenNames.myAccount, translationToTheLeftIsNeeded: true });

  return (
    <PortalProvider>
      <Stack.Navigator screenOptions={{ ...header, ...slidingStack, headerShown: true }}>
        {!initialScreen && <Stack.Screen name={Route.MY_ACCOUNT} component={MyAccount} />}
        {has(Route.MY_PERSONAL_INFORMATION) && (
          <>
            <Stack.Screen name={Route.MY_PERSONAL_INFORMATION} component={MyPersonalInformation} />
            <Stack.Screen
              name={Route.EDIT_PERSONAL_INFORMATION}
              component={EditPersonalInformation}
              options={ownHeader}
            />
          </>
        )}
        {has(Route.MY_TOLVEK_TERMINAL) && (
          <>
            <Stack.Screen name={Route.MY_TOLVEK_TERMINAL} component={MyTolvekTerminal} />
            <Stack.Screen
              name={Route.REGISTER_FISCAL_INFORMATION}
              component={RegisterFiscalInformation}
              options={ownHeader}
            />
          </>
        )}
        <Stack.Screen
          name={Route.MY_BUSINESS_INFORMATION}
          component={MyBusinessInformationNavigator}
          options={ownHeader}
        />
        <Stack.Screen name={Route.REGISTER_CLABE_ACCOUNT} component={RegisterClabeAccount} options={ownHeader} />
        <Stack.Screen name={Route.MY_CREDIT_CARDS} component={MyCreditCards} />
        <Stack.Screen name={Route.ADD_CREDIT_CARD} component={AddCreditCard} />
        <Stack.Screen
          name={Route.SUCCESS_REGISTER_INFORMATION}
          component={SuccessRegisterFiscalInformation}
          options={{ ...ownHeader, gestureEnabled: false }}
        />
      </Stack.Navigator>
    </PortalProvider>
  );
}
