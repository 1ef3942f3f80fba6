import { StyleSheet } from 'react-native';
import { gridUnits } from '../tokens/gridUnits';

/** Of a screen that asks for a phone number. */
export const ValidatePhoneStyle = StyleSheet.create({
  container: { flex: 1, justifyContent: 'space-between', gap: gridUnits(1), padding: gridUnits(2) },
  input: { marginTop: gridUnits(3) },
});

/** Of a screen that asks for the code that was sent. */
export const stylesValidateAccessCode = StyleSheet.create({
  content: { flex: 1, padding: gridUnits(2) },
  stack: { flex: 1, gap: gridUnits(2) },
  button: { marginTop: gridUnits(1) },
});
