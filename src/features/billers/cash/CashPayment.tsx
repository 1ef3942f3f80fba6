/*
 * Takes the cash for a biller's sale: shows what the client owes, lets the seller type what the
 * client hands over, and works out the change. The sale comes from the route parameters, while the
 * biller's name and logo are read by id; until they are there, `Unread` takes the screen's place.
 * The button goes to `register` of `useCashSale`, which sends the sale, tells whether it is
 * waiting or in doubt, and leaves for the result. The typed sum stays on this screen and takes no
 * part in the registered sale.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { LineSeparator } from '@/components/layout/LineSeparator';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { LEAVING } from '@/components/modals/useIsDrawn';
import { TextField } from '@/components/textFields/TextField';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPrice } from '@/domain/money';
import { PaymentCashFlowScreen } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useAfter } from '@/state/hooks/useAfter';
import { useOnce } from '@/state/hooks/useOnce';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { AmountLayout } from '../AmountLayout';
import { useBillersRepositoryBiller } from '../operations';
import { readAmount } from '../rules';
import { Unread, useReportFailedRefresh } from '../Unread';
import { useCashSale } from './useCashSale';

export function CashPayment() {
  const { t } = useTranslation();
  const sale = useParams(PaymentCashFlowScreen.CASH_PAYMENT);
  const read = useBillersRepositoryBiller(sale.billerId);
  const { billerDetails } = read;
  // Hooks must run on each render, so an empty name stands in while the biller is being read.
  // `register` can't be pressed in that time, because the button is drawn only with the biller.
  const { register, isLoading, isInDoubt } = useCashSale(sale, billerDetails?.name ?? '');
  const [received, setReceived] = useState('');
  const field = useRef<TextInput>(null);
  // The dialog that led here keeps the focus while it fades, and then hands it back to its own screen.
  const [isDialogGone, setIsDialogGone] = useState(false);
  useAfter(2 * LEAVING, () => setIsDialogGone(true));
  // Both conditions are needed: the dialog must have let go of the focus, and without the biller
  // the field is not mounted and its ref is still empty.
  useOnce(() => field.current?.focus(), isDialogGone && Boolean(billerDetails));
  useReportFailedRefresh(read);
  useSetScreenAnalytics(PaymentCashFlowScreen.CASH_PAYMENT);

  // Goes by the data and not by the error, so a failed refresh leaves a biller already read on the
  // screen. It has to stay below the hooks, whose order may not change between renders.
  if (!billerDetails) return <Unread read={read} />;
  // With 250 owed, 300 typed gives 50 and the row for the change appears; 250 gives 0 and 200
  // gives -50, and both leave the row out.
  const change = readAmount(received) - sale.amountWithCommission;
  return (
    <SafeAreaScreen withTopOffset withoutBottomOffset={false}>
      <ViewAvoidingKeyboard additionalOffset={gridUnits(2)}>
        <AmountLayout picture={billerDetails.logo} title={t.payInCash.title(billerDetails.name)}>
          <View style={styles.row}>
            <TypographyLegacy.Paragraph>{t.payInCash.clientOwes}</TypographyLegacy.Paragraph>
            <TypographyLegacy.Headline>{formatPrice(sale.amountWithCommission)}</TypographyLegacy.Headline>
          </View>
          <View style={styles.row}>
            <TypographyLegacy.Paragraph>{t.payInCash.clientPays}</TypographyLegacy.Paragraph>
            <TextField.Cash
              ref={field}
              label={t.payBiller.amountToPay}
              value={received}
              onChangeText={setReceived}
              onPress={() => field.current?.focus()}
              style={styles.field}
            />
          </View>
          <LineSeparator />
          {change > 0 && (
            <View style={[styles.row, styles.change]}>
              <TypographyLegacy.Paragraph>{t.payInCash.returnToClient}</TypographyLegacy.Paragraph>
              <TypographyLegacy.H2 numberOfLines={1}>{formatPrice(change)}</TypographyLegacy.H2>
            </View>
          )}
        </AmountLayout>
        <View style={styles.foot}>
          {isInDoubt && (
            <TypographyLegacy.CaptionSemiBold role="alert" alignment={FontAlignment.CENTER}>
              {t.payInCash.saleUnknown}
            </TypographyLegacy.CaptionSemiBold>
          )}
          <Button.Primary title={t.payInCash.alreadyCharged} isLoading={isLoading} onPress={register} />
        </View>
      </ViewAvoidingKeyboard>
    </SafeAreaScreen>
  );
}

/**
 * `change` may wrap, so a long sum moves below its label.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gridUnits(1) },
  field: { flex: 1 },
  change: { flexWrap: 'wrap' },
  foot: { gap: gridUnits(1), padding: gridUnits(2) },
});
