import type { FieldValues } from 'react-hook-form';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useFormField, type FormBinding } from '@/components/forms/FormBinding';
import { FieldMessage } from '@/components/textFields/FieldMessage';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';

interface InputCheckboxProps {
  value: boolean;
  onChange: () => void;
  label?: string;
  disabled?: boolean;
}

/** A square box and its label, touched as one. */
export const InputCheckbox = ({ value, onChange, label, disabled = false }: InputCheckboxProps) => (
  <Pressable role="checkbox" aria-checked={value} disabled={disabled} onPress={() => onChange()} style={styles.row}>
    <View style={[styles.box, value && styles.ticked, disabled && styles.disabled]}>
      {value && <TablerIcon name="check" size={gridUnits(2.25)} color={COLORS.WHITE} />}
    </View>
    {label ? <TypographyLegacy.Caption style={styles.label}>{label}</TypographyLegacy.Caption> : null}
  </Pressable>
);

interface InputFormCheckboxProps<Values extends FieldValues>
  extends FormBinding<Values>, Pick<InputCheckboxProps, 'label' | 'disabled'> {
  style?: StyleProp<ViewStyle>;
  withoutError?: boolean;
}

export function InputFormCheckbox<Values extends FieldValues>({
  name,
  control,
  style,
  withoutError = false,
  ...box
}: InputFormCheckboxProps<Values>) {
  const { value = false, onChange, error } = useFormField<boolean, Values>({ name, control });
  return (
    <View style={style}>
      <InputCheckbox {...box} value={value} onChange={() => onChange(!value)} />
      {!withoutError && <FieldMessage text={error?.message} color={FontColor.DANGER} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1.5), minHeight: gridUnits(6) },
  box: {
    width: gridUnits(3),
    height: gridUnits(3),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: gridUnits(0.5),
    borderColor: COLORS.PRIMARY[500],
  },
  ticked: { backgroundColor: COLORS.PRIMARY[500] },
  disabled: { opacity: 0.4 },
  label: { flexShrink: 1 },
});
