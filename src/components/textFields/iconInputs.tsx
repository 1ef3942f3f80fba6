import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '../tokens/TablerIcon';
import { FontColor, FontSize, TypographyLegacy } from '../typography/TypographyLegacy';
import { FieldInput, type FieldInputProps } from './FieldInput';
import { LiveRegion } from './LiveRegion';

interface InputIconProps extends Pick<TextInputProps, 'keyboardType' | 'textAlign'> {
  value: string;
  onChange: (text: string) => void;
  /** Wins over `success`. */
  error?: string;
  success?: string;
  /** Shows the value only. */
  disabled?: boolean;
  label?: string;
  placeholder?: string;
  leftIconName?: TablerIconName;
  rightIconName?: TablerIconName;
  /** Of both icons. */
  iconColor?: string;
  onLeftIconPress?: () => void;
  onRightIconPress?: () => void;
  rightIconLabel?: string;
  style?: StyleProp<ViewStyle>;
}

interface InputCurrencyIconProps extends InputIconProps {
  /** In front of the amount. */
  currency?: string;
}

function InputIcon({
  error,
  success,
  disabled = false,
  label,
  leftIconName,
  rightIconName,
  iconColor = COLORS.PRIMARY[500],
  onLeftIconPress,
  onRightIconPress,
  rightIconLabel = label,
  style,
  value,
  children,
}: Omit<InputIconProps, 'onChange'> & { children: ReactNode }) {
  const edge = error ? COLORS.DANGER[400] : success ? COLORS.SECONDARY_GREEN[400] : COLORS.SURFACE[400];
  return (
    <View style={[styles.field, style]}>
      {label ? (
        <TypographyLegacy.Paragraph aria-hidden={!disabled} style={styles.label}>
          {label}
        </TypographyLegacy.Paragraph>
      ) : null}
      <View style={[styles.row, { borderBottomColor: edge }]}>
        {leftIconName && (
          <TablerIcon
            name={leftIconName}
            size={gridUnits(4)}
            color={iconColor}
            aria-label={onLeftIconPress && label}
            onPress={onLeftIconPress}
            style={styles.icon}
          />
        )}
        {disabled ? (
          <TypographyLegacy.Paragraph color={FontColor.GREY} style={styles.value}>
            {value}
          </TypographyLegacy.Paragraph>
        ) : (
          children
        )}
        {rightIconName && (
          <TablerIcon
            name={rightIconName}
            size={gridUnits(3.5)}
            color={iconColor}
            aria-label={onRightIconPress && rightIconLabel}
            onPress={onRightIconPress}
            style={styles.icon}
          />
        )}
      </View>
      <LiveRegion text={error || success}>
        {error || success ? (
          <TypographyLegacy.CaptionSmall size={FontSize.SM} color={error ? FontColor.DANGER : FontColor.SUCCESS}>
            {error || success}
          </TypographyLegacy.CaptionSmall>
        ) : null}
      </LiveRegion>
    </View>
  );
}

const inputProps = ({
  value,
  onChange,
  label,
  placeholder,
  textAlign,
  keyboardType,
  error,
  success,
}: InputIconProps) => ({
  value,
  onChangeText: onChange,
  label: label || placeholder,
  placeholder,
  textAlign,
  keyboardType,
  isInvalid: Boolean(error),
  message: error || success,
  autoCapitalize: 'characters' as const,
  style: styles.input,
});

export const InputTextIcon = ({ clean, ...props }: InputIconProps & Pick<FieldInputProps, 'clean'>) => (
  <InputIcon {...props}>
    <FieldInput {...inputProps(props)} clean={clean} />
  </InputIcon>
);

export const InputCurrencyIcon = ({ currency = '', ...props }: InputCurrencyIconProps) => (
  <InputIcon {...props}>
    <FieldInput {...inputProps(props)} maskType="money" maskOptions={{ unit: currency }} />
  </InputIcon>
);

const styles = StyleSheet.create({
  field: { marginBottom: gridUnits(1) },
  label: { marginBottom: gridUnits(0.25) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: COLORS.SURFACE[200],
    borderTopLeftRadius: gridUnits(1),
    borderTopRightRadius: gridUnits(1),
    borderBottomWidth: 2,
  },
  icon: { marginHorizontal: gridUnits(1) },
  value: { flex: 1, margin: gridUnits(1.5) },
  input: {
    flex: 1,
    minWidth: 0,
    color: COLORS.BLACK,
    paddingTop: gridUnits(1.4),
    paddingBottom: gridUnits(1),
    paddingHorizontal: gridUnits(1),
  },
});
