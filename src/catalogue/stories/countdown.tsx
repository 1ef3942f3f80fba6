/*
 * Shows a button that stays disabled until a short countdown ends, and below it a copy button with
 * a tooltip. The two halves share no state: one hook supplies the time and the finished flag, the
 * other the tooltip's visibility.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Tooltip } from '@/components/countdown/Tooltip';
import useCountdown from '@/components/countdown/useCountdown';
import { useShowTooltip } from '@/components/countdown/useShowTooltip';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useClipboard } from '@/ports/accessors';

export function CountdownAndTooltip() {
  const { clipboard } = useClipboard();
  const { time, isFinished } = useCountdown({ initialTimeInSeconds: 3, mode: 'mm:ss' });
  // The clipboard write is given to the hook instead of the button, so the button has to call
  // handleTooltipButtonPress. Calling the clipboard directly from onPress would bypass the hook
  // that controls isVisibleTooltip.
  const { isVisibleTooltip, handleTooltipButtonPress } = useShowTooltip({
    onTooltipButtonPress: () => void clipboard.setString('0001 8000 1234 5678 95'),
  });

  return (
    <View style={styles.list}>
      <Button.Primary title={`Entendido ${time}`} disabled={!isFinished} />
      <View>
        <Button.Secondary title="Copiar CLABE" icon="copy" onPress={() => void handleTooltipButtonPress()} />
        <Tooltip isVisible={isVisibleTooltip}>
          <TypographyLegacy.Caption color={FontColor.WHITE}>La CLABE se ha copiado</TypographyLegacy.Caption>
        </Tooltip>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1, padding: gridUnits(2), gap: gridUnits(8) } });
