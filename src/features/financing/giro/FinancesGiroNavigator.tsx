import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { FinancesGiroFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { financesHeader } from '../shared/financesHeader';
import { ConfirmMail } from './ConfirmMail';
import { GiroHome } from './GiroHome';
import { GiroValidateAccessCode } from './GiroValidateAccessCode';
import { GiroValidatePhone } from './GiroValidatePhone';
import { PersonalInformation } from './PersonalInformation';
import { RfcInformation } from './RfcInformation';

const Stack = createStackNavigator();

export function FinancesGiroNavigator() {
  const { creditStatus } = useParams(RootFlowName.FINANCES_GIRO);
  const [canBack, setCanBack] = useState(true);
  return (
    <Stack.Navigator screenOptions={financesHeader()}>
      <Stack.Screen name={Route.HOME} getComponent={() => GiroHome} initialParams={creditStatus} />
      <Stack.Screen name={Route.VALIDATE_PHONE} getComponent={() => GiroValidatePhone} />
      <Stack.Screen name={Route.PERSONAL_INFORMATION} getComponent={() => PersonalInformation} />
      <Stack.Screen name={Route.RFC_INFORMATION} getComponent={() => RfcInformation} />
      <Stack.Screen name={Route.FORM_CODE} options={financesHeader({ canBack })}>
        {() => <GiroValidateAccessCode setCanBack={setCanBack} />}
      </Stack.Screen>
      <Stack.Screen name={Route.CONFIRM_MAIL} getComponent={() => ConfirmMail} options={financesHeader({ canBack })} />
    </Stack.Navigator>
  );
}
