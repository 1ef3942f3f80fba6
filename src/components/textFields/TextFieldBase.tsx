import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '../tokens/TablerIcon';
import { TypographyLegacy } from '../typography/TypographyLegacy';
import { FieldInput, type FieldInputProps } from './FieldInput';
import { MaskType } from './masks';
import { Touchable } from '../buttons/Touchable';

export interface TextFieldBaseProps extends Omit<FieldInputProps, 'style'> {
  /** The caption over the field, and what a screen reader calls it. */
  label?: string;
  /** Hides the caption only. */
  hiddenLabel?: boolean;
  /** An icon at the end of the field. */
  iconName?: TablerIconName;
  iconColor?: string;
  onPressEndAdornment?: () => void;
  disabled?: boolean;
  inputStyle?: StyleProp<TextStyle>;
  inputDisabledStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Under the input. */
  children?: ReactNode;
}

export function TextFieldBase({
  hiddenLabel = false,
  iconName,
  iconColor = COLORS.SURFACE[600],
  onPressEndAdornment,
  disabled = false,
  inputStyle,
  inputDisabledStyle,
  style,
  children,
  ...input
}: TextFieldBaseProps) {
  const { t } = useTranslation();
  const { label, maskType, selectTextOnFocus } = input;
  /** Android selects all of such a text again when its width changes, so the icon's room is kept. */
  const isSelected = selectTextOnFocus || maskType === MaskType.MONEY;
  const icon = iconName && <TablerIcon name={iconName} size={24} color={disabled ? COLORS.SURFACE[400] : iconColor} />;
  return (
    <View style={style}>
      {!hiddenLabel && (
        <TypographyLegacy.Caption
          accessible={false}
          aria-hidden
          style={[styles.label, disabled && { color: COLORS.SURFACE[600] }]}
        >
          {label}
        </TypographyLegacy.Caption>
      )}
      <View style={styles.row}>
        <FieldInput
          editable={!disabled}
          aria-disabled={disabled}
          {...input}
          style={[
            styles.input,
            inputStyle,
            disabled && !maskType && [{ color: COLORS.SURFACE[400] }, inputDisabledStyle],
          ]}
        />
        {onPressEndAdornment && !disabled && icon ? (
          <Touchable aria-label={t.common.clear} onPress={onPressEndAdornment} style={styles.end}>
            {icon}
          </Touchable>
        ) : (
          (icon || isSelected) && <View style={styles.end}>{icon}</View>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 10 },
  row: {
    flexDirection: 'row',
    height: gridUnits(6),
    backgroundColor: COLORS.SURFACE[200],
    borderTopLeftRadius: gridUnits(0.5),
    borderTopRightRadius: gridUnits(0.5),
  },
  input: { flex: 1, minWidth: 0, paddingHorizontal: gridUnits(2) },
  end: { width: gridUnits(6), alignItems: 'center', justifyContent: 'center' },
});
