import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { card3DPng } from '@/assets/illustrations/illustrations';
import { Button } from '@/components/buttons/Button';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { TextField } from '@/components/textFields/TextField';
import { PayWithCardFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { AmountLayout } from '../AmountLayout';
import { readAmount } from '../rules';

export function AmountDetails() {
  const { payWithCard } = useTranslation().t;
  const { rootFlow } = useNavigation(RootFlowName.PAY_WITH_CARD);
  const [text, setText] = useState('');
  useSetScreenAnalytics(PayWithCardFlowScreen.AMOUNT_DETAILS);
  const amount = readAmount(text);
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      <ViewAvoidingKeyboard>
        <AmountLayout picture={card3DPng} title={payWithCard.title}>
          <TextField.CardPayment
            autoFocus
            label={payWithCard.amountToPay}
            value={text}
            onChangeText={setText}
            style={styles.field}
          />
        </AmountLayout>
        <Button.Primary
          squared
          title={payWithCard.charge(amount)}
          disabled={!amount}
          onPress={() =>
            rootFlow.pushToPaymentCard({ amount, billerName: payWithCard.serviceName, amountWithCommission: amount })
          }
        />
      </ViewAvoidingKeyboard>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({ field: { width: '60%', alignSelf: 'center' } });
