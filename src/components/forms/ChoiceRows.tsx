import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TypographyLegacy } from '../typography/TypographyLegacy';

export interface ChoiceRow {
  value: string;
  text: string;
}

/** The body of a chooser in which one touch decides. */
export const ChoiceRows = ({ rows, onChoose }: { rows: ChoiceRow[]; onChoose: (value: string) => void }) =>
  rows.map(({ value, text }) => (
    <Touchable key={value} onPress={() => onChoose(value)} style={styles.row}>
      <TypographyLegacy.Paragraph>{text}</TypographyLegacy.Paragraph>
    </Touchable>
  ));

const styles = StyleSheet.create({
  row: { padding: gridUnits(2), borderBottomWidth: 1, borderBottomColor: COLORS.SURFACE[300] },
});
