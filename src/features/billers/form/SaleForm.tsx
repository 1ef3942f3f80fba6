import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { Picture } from '@/components/pictures/Picture';
import { ModalChargeConfirmation } from '@/components/terminal/ModalChargeConfirmation';
import { PairingModals } from '@/components/terminal/pairing/PairingModals';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { formatPrice } from '@/domain/money';
import type { BillerInfo, BillerVariantInfo } from '@/domain/sales/billers';
import { PragaTransactionType } from '@/domain/sales/cardReader';
import { isPayingWithCash } from '@/domain/sales/vocabulary';
import { removeSpaces } from '@/domain/text';
import { RootFlowName } from '@/navigation/routes';
import type { BillerSaleParams } from '@/navigation/saleParams';
import { useKeyboard, useNavigation, useSafeArea } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useTranslation } from '@/texts/TranslationProvider';
import { HeaderPayBiller } from '../headers';
import { BillerVariant } from '../rules';
import { InfoCheck } from './InfoCheck';
import { ListAmountDisplay } from './ListAmountDisplay';
import { PaymentBreakdown } from './PaymentBreakdown';
import { TextFieldSelector } from './TextFieldSelector';
import { usePragaBluetooth } from './usePragaBluetooth';
import { useSaleForm } from './useSaleForm';
import { VariableAmountDisplay } from './VariableAmountDisplay';

interface SaleFormProps {
  biller: BillerInfo;
  variant: BillerVariantInfo;
  params: BillerSaleParams;
}

export function SaleForm({ biller, variant, params }: SaleFormProps) {
  const { t } = useTranslation();
  const { rootFlow, currentFlow } = useNavigation(RootFlowName.SELL_BILLER);
  const { top, bottom } = useSafeArea();
  const { keyboard } = useKeyboard();
  const { handleGlobalError } = useHandleGlobalError();
  const { leave } = useLeaving();
  const reader = usePragaBluetooth();
  const form = useSaleForm(variant, params);
  const [question, setQuestion] = useState<'infoCheck' | 'chargeConfirmation'>();
  const { payingWith, category, billerId, billerVariantId } = params;
  const { reference, confirmation, errorMessages, amountDisplay, isBillPaid } = form;
  const { amount, commission, total } = form.price;
  const closeQuestion = () => setQuestion(undefined);
  // A busy phone hands over the press on the button together with a change that takes the amount away.
  if (question && !form.canSubmit) closeQuestion();

  function handleSubmit() {
    keyboard.dismiss();
    if (form.validateFields()) setQuestion('infoCheck');
  }

  function chargeInCash() {
    closeQuestion();
    if (!form.passesFinalChecks()) return;
    leave(() =>
      rootFlow.pushToPaymentCash({
        amount,
        billerId,
        variantId: billerVariantId,
        clientIdentifier: reference,
        amountWithCommission: total,
        commission,
      }),
    );
  }

  const redirectToPayment = () =>
    rootFlow.pushToStartTransactionTPV({
      amount,
      amountWithComission: total,
      referenceNumber: reference,
      billerName: biller.name,
      transactionType: PragaTransactionType.SERVICE_TRANSACTION,
      variantID: billerVariantId,
      billerID: billerId,
    });

  const { submit: validateStartFlow, isSubmitting } = useSubmit(() => {
    closeQuestion();
    return reader.prepareReader().then(
      (isReady) => isReady && form.passesFinalChecks() && leave(redirectToPayment),
      (error) => handleGlobalError({ error }),
    );
  });

  const clientIdentifier = removeSpaces(reference);
  const isConfirmed =
    confirmation !== undefined && confirmation !== '' && removeSpaces(confirmation) === clientIdentifier;
  const referenceField = {
    type: BillerVariant.getClientIdentifierType(variant),
    maxLength: BillerVariant.getMaxClientIdentifierLength(variant),
    onBlur: form.checkReference,
    style: styles.reference,
  };
  return (
    <SafeAreaScreen backgroundColor={COLORS.SURFACE[200]}>
      {/* The screen begins at the top of the phone, not under its status bar. */}
      <ViewAvoidingKeyboard additionalOffset={-top}>
        <HeaderPayBiller headerTitle={t.payBiller.title(biller.name)} onGoBack={currentFlow.goToPreviousScreen} />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.card, { paddingBottom: bottom + gridUnits(2) }]}
        >
          <Picture source={biller.logo} contentFit="contain" style={styles.logo} />
          {/* What has been confirmed is not edited while the reader is made ready. */}
          <View pointerEvents={isSubmitting ? 'none' : 'auto'} style={styles.fields}>
            <TextFieldSelector
              {...referenceField}
              value={clientIdentifier}
              onChangeText={form.typeReference}
              error={errorMessages.clientIdentifier !== ''}
              helperText={errorMessages.clientIdentifier}
            />
            {confirmation !== undefined && (
              <TextFieldSelector
                {...referenceField}
                label={t.payBiller.confirmPhoneNumber}
                value={removeSpaces(confirmation)}
                onChangeText={form.typeConfirmation}
                error={errorMessages.repeatClientIdentifier !== ''}
                isSuccess={isConfirmed && !errorMessages.repeatClientIdentifier}
                helperText={errorMessages.repeatClientIdentifier || (isConfirmed ? t.payBiller.successPhone : '')}
              />
            )}
            {BillerVariant.hasVariableAmount(variant) && (
              <VariableAmountDisplay
                key={clientIdentifier}
                {...{ billerId, billerVariantId, clientIdentifier, variant, amountDisplay, isBillPaid, errorMessages }}
                updateAmountDisplay={form.setAmountDisplay}
                onCheckBill={form.handleBillCheck}
                setErrorMessages={form.setErrorMessages}
              />
            )}
            {BillerVariant.hasListAmount(variant) && (
              <ListAmountDisplay
                variant={variant}
                amountDisplay={amountDisplay}
                onSelectOption={form.setAmountDisplay}
              />
            )}
          </View>
          {!Number.isNaN(amount) && !isBillPaid && <PaymentBreakdown amount={amount} comission={commission} />}
          {isBillPaid ? (
            <Button.Primary title={t.payBiller.understoodFinish} onPress={rootFlow.resetToHome} />
          ) : (
            <Button.Primary
              title={
                Number.isNaN(total)
                  ? t.payBiller.charge(payingWith)
                  : t.payBiller.chargeAmount(formatPrice(total), payingWith)
              }
              disabled={!form.canSubmit}
              isLoading={isSubmitting}
              onPress={handleSubmit}
            />
          )}
        </ScrollView>
      </ViewAvoidingKeyboard>
      <InfoCheck
        {...{ variant, category, reference, total }}
        visible={question === 'infoCheck'}
        onClose={closeQuestion}
        onContinue={isPayingWithCash(payingWith) ? chargeInCash : () => setQuestion('chargeConfirmation')}
      />
      <ModalChargeConfirmation
        visible={question === 'chargeConfirmation'}
        onClose={closeQuestion}
        onContinue={() => validateStartFlow()}
      />
      <PairingModals pairing={reader} onRightAction={() => setQuestion('chargeConfirmation')} />
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: gridUnits(2),
    paddingTop: gridUnits(2),
    paddingHorizontal: gridUnits(2),
    backgroundColor: COLORS.SURFACE[100],
  },
  logo: { width: gridUnits(12), height: gridUnits(12), alignSelf: 'center' },
  /** Its message takes the gap below: appearing when the field is left, it would move what is being pressed. */
  reference: { minHeight: gridUnits(13), marginBottom: gridUnits(-3) },
  fields: { flexGrow: 1, gap: gridUnits(4) },
});
