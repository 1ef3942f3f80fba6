import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { countdownText } from '@/components/countdown/countdownText';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { IntervalContext } from '@/state/holders/interval';
import { useResendDeliveryWord } from '@/state/orders';
import { useTranslation } from '@/texts/TranslationProvider';

export function ResendDeliveryWord({ orderId }: { orderId: string }) {
  const { resendKeyword } = useTranslation().t.orderDetail;
  const { status, counter, setStatus } = useContext(IntervalContext);
  // Sent by the press and not by the countdown, which all orders share.
  const { refetch: send } = useResendDeliveryWord(orderId, { enabled: false });
  const resend = () => {
    setStatus(false);
    void send({ cancelRefetch: false });
  };

  return (
    <Button.Tertiary
      small
      disabled={!status}
      title={status ? resendKeyword : `${resendKeyword} ${countdownText(counter, 'mm:ss')}`}
      color={status ? COLORS.PRIMARY[500] : COLORS.SURFACE[600]}
      rightIcon={status ? undefined : 'clock'}
      onPress={resend}
      style={[styles.button, !status && styles.waiting]}
    />
  );
}

const styles = StyleSheet.create({
  button: { marginVertical: gridUnits(2), borderWidth: 1, borderColor: COLORS.PRIMARY[500] },
  waiting: { borderColor: COLORS.SURFACE[400], backgroundColor: COLORS.SURFACE[400] },
});
