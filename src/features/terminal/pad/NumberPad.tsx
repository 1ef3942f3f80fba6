import { StyleSheet, View } from 'react-native';
import { HybridPressable } from '@/components/buttons/HybridPressable';
import { COLORS } from '@/components/tokens/colors';
import { Elevations } from '@/components/tokens/elevations';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

export const BACKSPACE_TEST_ID = 'backspace-numberpad';

interface NumberPadProps {
  onUpdate: (digit: string) => void;
  onAdd: () => void;
  /** Backspace. */
  onClear: () => void;
  /** A long press on backspace. */
  onReset: () => void;
}

export function NumberPad({ onUpdate, onAdd, onClear, onReset }: NumberPadProps) {
  const texts = useTranslation().t.chargeScreen;
  const digit = (character: string) => (
    <PadButton key={character} character={character} color={COLORS.PRIMARY[100]} onUpdate={onUpdate} />
  );
  return (
    <View style={styles.pad}>
      {['123', '456', '789'].map((row) => (
        <View key={row} style={styles.row}>
          {[...row].map(digit)}
        </View>
      ))}
      <View style={styles.row}>
        <HybridPressable testID="plus-button" aria-label={texts.addAmount} onPress={onAdd} style={styles.key}>
          <TablerIcon name="plus" size={gridUnits(3.5)} color={COLORS.PRIMARY[500]} />
        </HybridPressable>
        {digit('0')}
        <HybridPressable
          testID={BACKSPACE_TEST_ID}
          aria-label={texts.deleteDigit}
          onPress={onClear}
          onLongPress={onReset}
          style={styles.key}
        >
          <TablerIcon name="backspace" size={gridUnits(3.5)} color={COLORS.PRIMARY[500]} />
        </HybridPressable>
      </View>
    </View>
  );
}

interface PadButtonProps extends Pick<NumberPadProps, 'onUpdate'> {
  character: string;
  color: string;
}

const PadButton = ({ character, color, onUpdate }: PadButtonProps) => (
  <HybridPressable
    onPress={() => onUpdate(character)}
    style={[styles.key, Elevations.level1, { backgroundColor: color }]}
  >
    <TypographyLegacy.H2 numberOfLines={1}>{character}</TypographyLegacy.H2>
  </HybridPressable>
);

const styles = StyleSheet.create({
  pad: { flexGrow: 3, gap: gridUnits(1), maxHeight: gridUnits(40) },
  row: { flexGrow: 1, flexDirection: 'row', gap: gridUnits(1) },
  key: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: gridUnits(1.5) },
});
