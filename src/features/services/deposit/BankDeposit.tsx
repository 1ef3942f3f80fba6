import { useEffect, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { InputCurrencyForm } from '@/components/forms/InputCurrencyForm';
import { InputDateForm } from '@/components/forms/InputDateForm';
import { InputForm } from '@/components/forms/InputForm';
import { InputFormSelect } from '@/components/forms/InputFormSelect';
import { useYupValidationResolver } from '@/components/forms/useYupValidationResolver';
import { LoadingWrapper } from '@/components/loading/Loader';
import { BottomButtonLayout } from '@/components/screens/BottomButtonLayout';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { ServicePaymentBank } from '@/domain/services/deposits';
import { parseDisplayAmount } from '@/domain/services/display';
import { removeSpaces } from '@/domain/text';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useTranslation } from '@/texts/TranslationProvider';
import { lengthsOf } from '../billers/referenceRules';
import { useGetBanks } from '../operations';
import { BankDepositModal } from './BankDepositModal';
import { getBankReferenceSchema, type DepositValues } from './depositForm';
import { useRegisterDeposit } from './useRegisterDeposit';

const NO_BANK = { min: 0, max: 0 };

export function ServiceAndChargesBankDeposit() {
  const { t } = useTranslation();
  const texts = t.serviceAndChargesBankDeposit;
  const { banks, isLoading, error, refetch } = useGetBanks();
  const { register, isSending } = useRegisterDeposit();
  const [bank, setBank] = useState<ServicePaymentBank>();
  const [toConfirm, setToConfirm] = useState<DepositValues>();
  const [isConfirming, setIsConfirming] = useState(false);

  const schema = getBankReferenceSchema(t, bank ? lengthsOf(bank.referenceSize) : NO_BANK);
  const resolver = useYupValidationResolver<DepositValues>(schema);
  const { control, handleSubmit, setValue, clearErrors } = useForm({ resolver, mode: 'onChange' });
  const values = useWatch({ control });

  const bankId = values.bankId?.value;
  const chosen = banks?.find((one) => String(one.bankId) === bankId);
  if (chosen !== bank) setBank(chosen);
  useEffect(() => {
    setValue('reference', '');
    clearErrors('reference');
  }, [bankId, setValue, clearErrors]);

  const ask = handleSubmit((valid) => {
    setToConfirm({ ...valid });
    setIsConfirming(true);
  });

  if (error && !banks)
    return <ReadFailure error={error} screen={Route.SERVICE_AND_CHARGES_BANK_DEPOSIT} onRetry={refetch} />;
  return (
    <>
      <LoadingWrapper isLoading={isLoading || isSending}>
        <BottomButtonLayout
          buttonProps={{ title: t.common.continue, disabled: !schema.isValidSync(values), onPress: () => void ask() }}
        >
          <View style={styles.form}>
            <TypographyLegacy.H4 role="heading">{texts.title}</TypographyLegacy.H4>
            <InputFormSelect
              control={control}
              name="bankId"
              data={(banks ?? []).map((one) => ({ key: one.bankName, value: String(one.bankId) }))}
              label={texts.bank}
              placeholder={texts.selectBank}
              infoText={texts.verify.bank}
              isValid={Boolean(bank)}
            />
            <InputForm
              control={control}
              name="reference"
              label={bank?.field || texts.reference}
              disabled={!bank}
              keyboardType="number-pad"
              clean={removeSpaces}
              helpText={bank?.legend}
              errorMessage={bank?.legend || undefined}
              isValid={Boolean(values.reference)}
            />
            <InputCurrencyForm
              control={control}
              name="amount"
              label={texts.amount}
              currency="$ "
              placeholder={parseDisplayAmount(0)}
              keyboardType="decimal-pad"
            />
            <InputDateForm control={control} name="date" label={texts.depositDate} untilToday />
            <InputDateForm control={control} name="time" label={texts.depositTime} isTimePicker />
          </View>
        </BottomButtonLayout>
      </LoadingWrapper>
      {toConfirm && (
        <BankDepositModal
          visible={isConfirming}
          modalData={toConfirm}
          onCancel={() => setIsConfirming(false)}
          onAccept={() => {
            setIsConfirming(false);
            register(toConfirm);
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: gridUnits(2), padding: gridUnits(2) } });
