import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { FinancesPropagaFlowScreen as Route } from '@/navigation/routes';
import { stackOptions } from '@/navigation/stackOptions';
import { financesHeader } from '../shared/financesHeader';
import { ProcessingCredit } from '../shared/ProcessingCredit';
import { PropagaApplicantForm } from './PropagaApplicantForm';
import { PropagaCodeForm } from './PropagaCodeForm';
import { PropagaHomeA, PropagaHomeB } from './PropagaHome';
import { PropagaReferenceForm } from './PropagaReferenceForm';
import { useRecordBack, type Page } from './tracking';

const Stack = createStackNavigator();

const Refused = () => <ProcessingCredit state="REFUSED" visible />;
const Approved = () => <ProcessingCredit state="APPROVED" visible />;

export function FinancesPropagaNavigator() {
  /** Of the filled fields, in the form that was changed last. */
  const [count, setCountInputsFilled] = useState(0);
  const [canBack, setCanBack] = useState(true);
  const recordBack = useRecordBack();

  const page = (name: Page) => ({
    name,
    options: financesHeader({
      type: 'PROPAGA',
      canBack: canBack || name !== Route.CODE_FORM,
      beforeBack: () => recordBack(name, count),
    }),
  });

  return (
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen {...page(Route.HOME_A)} getComponent={() => PropagaHomeA} />
      <Stack.Screen {...page(Route.HOME_B)} getComponent={() => PropagaHomeB} />
      <Stack.Screen {...page(Route.APPLICANT_FORM)}>
        {() => <PropagaApplicantForm setCountInputsFilled={setCountInputsFilled} />}
      </Stack.Screen>
      <Stack.Screen {...page(Route.REFERENCE_FORM)}>
        {() => <PropagaReferenceForm setCountInputsFilled={setCountInputsFilled} />}
      </Stack.Screen>
      <Stack.Screen {...page(Route.CODE_FORM)}>{() => <PropagaCodeForm setCanBack={setCanBack} />}</Stack.Screen>
      <Stack.Screen name={Route.REFUSED} component={Refused} />
      <Stack.Screen name={Route.APPROVED} component={Approved} />
    </Stack.Navigator>
  );
}
