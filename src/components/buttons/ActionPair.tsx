import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from './Button';
import { gridUnits } from '../tokens/gridUnits';
import { useTranslation } from '@/texts/TranslationProvider';

interface ActionPairProps extends ButtonProps {
  onCancel: () => void;
}

/** "Cancelar" and what leads on, side by side. */
export function ActionPair({ onCancel, ...others }: ActionPairProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Button.Tertiary title={t.common.cancel} onPress={onCancel} style={styles.half} styleTypography={styles.title} />
      <Button.Primary {...others} style={styles.half} styleTypography={styles.title} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: gridUnits(2) },
  half: { flex: 1 },
  /** Into the button's padding: half a dialog on a small phone has no other room for "Confirmar". */
  title: { marginHorizontal: -gridUnits(1) },
});
