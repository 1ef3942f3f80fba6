import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Loader } from '@/components/loading/Loader';
import { Banner } from '@/components/notices/Banner';
import { TabSelector } from '@/components/selectors/TabSelector';
import { TextField } from '@/components/textFields/TextField';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { CanNotConsultBillError } from '@/domain/errors';
import { isRefusal } from '@/domain/isRefusal';
import type { Pesos } from '@/domain/money';
import type { BillerVariantInfo } from '@/domain/sales/billers';
import { AmountType, isTotalAmount } from '@/domain/sales/vocabulary';
import { useTranslation } from '@/texts/TranslationProvider';
import { useFetchBillAmount } from '../operations';
import { BillerVariant } from '../rules';
import { amountRemarks } from './amounts';
import type { ErrorMessages } from './references';

interface TabsProps {
  tabOptions: { label: string; value: AmountType }[];
  handleTabSelect: (amountType: AmountType) => void;
  amountType: AmountType;
}

interface AmountProps {
  amountDisplay: string;
  updateAmountDisplay: (text: string) => void;
}

function BillPaid({ tabOptions, handleTabSelect, amountType }: TabsProps) {
  const { payBiller } = useTranslation().t;
  return (
    <View style={styles.column}>
      <TabSelector disabled options={tabOptions} selectedValue={amountType} onValueChange={handleTabSelect} />
      <TextField.Amount aria-label={payBiller.amountToPay} value="" editable={false} style={styles.field} />
      <Banner.Notification rounded title={payBiller.paidBill} description={payBiller.theIntroducedBillIsPaid} />
    </View>
  );
}

interface BillNoPaidProps extends TabsProps, AmountProps {
  showTabs: boolean;
  editable: boolean;
  helperText?: string;
  errorTextField: boolean;
}

function BillNoPaid({
  showTabs,
  tabOptions,
  handleTabSelect,
  amountType,
  amountDisplay,
  updateAmountDisplay,
  editable,
  helperText,
  errorTextField,
}: BillNoPaidProps) {
  const { amountToPay } = useTranslation().t.payBiller;
  return (
    <View style={styles.column}>
      {showTabs && <TabSelector options={tabOptions} selectedValue={amountType} onValueChange={handleTabSelect} />}
      <TextField.Amount
        label={showTabs ? undefined : amountToPay}
        aria-label={amountToPay}
        maskType="money"
        value={amountDisplay}
        onChangeText={updateAmountDisplay}
        editable={editable}
        error={errorTextField}
        helperText={helperText}
        style={styles.field}
      />
    </View>
  );
}

interface VariableAmountDisplayProps extends AmountProps {
  billerId: string;
  billerVariantId: string;
  /** Without blanks. */
  clientIdentifier: string;
  variant: BillerVariantInfo;
  isBillPaid: boolean;
  onCheckBill: (billAmount: Pesos) => void;
  errorMessages: ErrorMessages;
  setErrorMessages: (messages: ErrorMessages) => void;
}

/** The bill of one reference and the amount paid on it: give it the reference as its key. */
export function VariableAmountDisplay({
  billerId,
  billerVariantId,
  clientIdentifier,
  variant,
  amountDisplay,
  updateAmountDisplay,
  isBillPaid,
  onCheckBill,
  errorMessages,
  setErrorMessages,
}: VariableAmountDisplayProps) {
  const { t } = useTranslation();
  const [amountType, setAmountType] = useState<AmountType>(AmountType.TOTAL);
  const enabled = !BillerVariant.isClientIdentifierLengthWrong(clientIdentifier, variant);
  const lookup = useFetchBillAmount(clientIdentifier, billerId, billerVariantId, {
    retry: false,
    gcTime: 0,
    enabled,
  });
  // What the cache still holds may have been paid since.
  const hasEnded = lookup.isFetchedAfterMount && !lookup.isFetching;
  const error = hasEnded ? lookup.error : null;
  const billAmount = hasEnded && !error ? lookup.billAmount : undefined;
  const isUnanswered = error !== null && !isRefusal(error);
  const isRefused = error !== null && !isUnanswered && !(error instanceof CanNotConsultBillError);

  const takeAnswer = useEffectEvent((pesos: Pesos) => {
    onCheckBill(pesos);
    updateAmountDisplay(pesos.toFixed(2));
  });
  useEffect(() => {
    if (billAmount !== undefined) takeAnswer(billAmount);
  }, [billAmount]);

  const blameReference = useEffectEvent(() =>
    setErrorMessages({ ...errorMessages, clientIdentifier: t.payBiller.error[variant.clientIdentifier.type] }),
  );
  useEffect(() => {
    if (isRefused) blameReference();
  }, [isRefused]);

  if (!enabled) return null;
  if (!hasEnded) return <Loader style={styles.wait} />;
  if (isUnanswered) {
    return (
      <View role="alert" style={styles.column}>
        <TypographyLegacy.Paragraph alignment={FontAlignment.CENTER}>
          {t.errors.NETWORK_ERROR}
        </TypographyLegacy.Paragraph>
        <Button.Secondary title={t.common.retry} onPress={() => void lookup.refetch()} />
      </View>
    );
  }

  const tabs: TabsProps = {
    amountType,
    tabOptions: [AmountType.TOTAL, AmountType.PARTIAL].map((value) => ({
      value,
      label: t.payBiller.amountType[value],
    })),
    handleTabSelect: (chosen) => {
      setAmountType(chosen);
      updateAmountDisplay(isTotalAmount(chosen) && billAmount ? billAmount.toFixed(2) : '');
    },
  };
  if (isBillPaid) return <BillPaid {...tabs} />;
  return (
    <BillNoPaid
      {...tabs}
      {...amountRemarks(variant, amountDisplay, amountType, billAmount)}
      showTabs={billAmount !== undefined}
      editable={!billAmount || !isTotalAmount(amountType)}
      amountDisplay={amountDisplay}
      updateAmountDisplay={updateAmountDisplay}
    />
  );
}

const styles = StyleSheet.create({
  column: { gap: gridUnits(2) },
  wait: { padding: gridUnits(2) },
  field: { width: '50%', alignSelf: 'center' },
});
