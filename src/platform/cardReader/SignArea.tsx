import { Platform, requireNativeComponent, StyleSheet, type NativeSyntheticEvent, type ViewProps } from 'react-native';
import { getPragaConfiguration } from '@/config/pragaConfiguration';
import type { POSTerminalTransactionData, PragaConfiguration } from '@/domain/sales/cardReader';
import type { SignAreaProps } from './signAreaProps';

type Handler<Payload> = (event: NativeSyntheticEvent<Payload>) => void;

const PragaSignView = requireNativeComponent<
  ViewProps & { transaction: POSTerminalTransactionData; onSignedTransaction: Handler<{ sign: string }> }
>('PragaSignView');

const PragaSignPadView = requireNativeComponent<
  ViewProps & {
    folio: string;
    config: PragaConfiguration;
    onUpdate: Handler<{ signed: boolean }>;
    onPressContinueButton: Handler<{ sign: string }>;
  }
>('PragaSignPadView');

/** The kit's own area for the customer's signature. Only for a build that has the kit. */
export function SignArea({ transaction, businessId, onSignedTransaction, onVoucher }: SignAreaProps) {
  const onSigned: Handler<{ sign: string }> = ({ nativeEvent }) => onSignedTransaction(nativeEvent.sign);
  if (Platform.OS === 'android') {
    return <PragaSignView transaction={transaction} onSignedTransaction={onSigned} style={styles.area} />;
  }
  if (!businessId) return null;
  return (
    <PragaSignPadView
      folio={transaction.folio}
      config={getPragaConfiguration(businessId)}
      onUpdate={({ nativeEvent }) => onVoucher(nativeEvent.signed)}
      onPressContinueButton={onSigned}
      style={styles.area}
    />
  );
}

const styles = StyleSheet.create({ area: { flex: 1, width: '100%' } });
