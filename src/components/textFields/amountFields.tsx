import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { POPPINS_BOLD } from '../typography/scale';
import { FontAlignment, FontColor, FontSize, TypographyLegacy } from '../typography/TypographyLegacy';
import { BottomBar } from './BottomBar';
import { FieldInput, type FieldInputProps } from './FieldInput';
import { FieldMessage } from './FieldMessage';
import { useFocusFlag } from './useFocusFlag';

interface RowFieldProps extends Omit<FieldInputProps, 'style' | 'isInvalid'> {
  /** Of the whole field. */
  style?: StyleProp<ViewStyle>;
}

interface AmountStateProps extends RowFieldProps {
  error?: boolean;
  helperText?: string;
}

const SIGN = '$ ';

/** A large amount in the middle of the field. */
export function TextFieldCardPayment({ style, onFocus, onBlur, ...others }: RowFieldProps) {
  const { hasFocus, handlers } = useFocusFlag({ onFocus, onBlur });
  return (
    <View style={style}>
      <View style={[styles.row, styles.tall]}>
        <TypographyLegacy.H1>{SIGN}</TypographyLegacy.H1>
        <FieldInput keyboardType="numeric" textAlign="center" {...others} {...handlers} style={styles.large} />
      </View>
      <BottomBar backgroundColor={COLORS.PRIMARY[500]} hasFocus={hasFocus} />
    </View>
  );
}

function UnderAmount({
  hasFocus,
  error,
  helperText,
  hasLine = true,
}: Pick<AmountStateProps, 'error' | 'helperText'> & { hasFocus: boolean; hasLine?: boolean }) {
  return (
    <>
      {hasLine && (
        <BottomBar
          backgroundColor={error ? COLORS.DANGER[400] : COLORS.PRIMARY[500]}
          hasFocus={hasFocus}
          error={error}
        />
      )}
      <FieldMessage text={helperText} color={FontColor.MEDIUM} tint={error ? COLORS.DANGER[400] : undefined} />
    </>
  );
}

const errorIcon = <TablerIcon name="x" size={gridUnits(3)} color={COLORS.DANGER[500]} />;

export function TextFieldAmount({
  style,
  onFocus,
  onBlur,
  error = false,
  helperText,
  maskType,
  maskOptions: _,
  ...others
}: AmountStateProps) {
  const { label, value, editable = true } = others;
  const { hasFocus, handlers } = useFocusFlag({ onFocus, onBlur });
  return (
    <View style={style}>
      {label ? (
        <TypographyLegacy.Caption accessible={false} aria-hidden style={styles.label}>
          {label}
        </TypographyLegacy.Caption>
      ) : null}
      <View style={[styles.row, styles.round]}>
        <TypographyLegacy.Paragraph color={value ? FontColor.DARK : editable ? FontColor.MEDIUM : FontColor.LIGHT}>
          {SIGN}
        </TypographyLegacy.Paragraph>
        <FieldInput
          keyboardType="numeric"
          {...others}
          {...handlers}
          isInvalid={error}
          message={helperText}
          maskType={maskType && 'money'}
          style={styles.amount}
        />
        {/* Its room is always kept: when the input's width changes, Android selects the amount again. */}
        <View style={styles.end}>{error && errorIcon}</View>
      </View>
      <UnderAmount hasFocus={hasFocus} error={error} helperText={helperText} hasLine={editable} />
    </View>
  );
}

interface CashProps extends AmountStateProps {
  /** A touch anywhere on the field. */
  onPress?: () => void;
}

/** An amount at the right end of the field. */
export function TextFieldCash({ style, onFocus, onBlur, error = false, helperText, onPress, ...others }: CashProps) {
  const { value } = others;
  const { hasFocus, handlers } = useFocusFlag({ onFocus, onBlur });
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={style}>
      <View style={styles.row}>
        <TypographyLegacy.Paragraph
          alignment={FontAlignment.RIGHT}
          color={value ? FontColor.DARK : FontColor.MEDIUM}
          style={styles.sign}
        >
          {SIGN}
        </TypographyLegacy.Paragraph>
        <View style={styles.cash}>
          <TypographyLegacy.Paragraph aria-hidden numberOfLines={1} style={styles.measure}>
            {value}
          </TypographyLegacy.Paragraph>
          <FieldInput
            keyboardType="numeric"
            textAlign="right"
            {...others}
            {...handlers}
            isInvalid={error}
            message={helperText}
            style={StyleSheet.absoluteFill}
          />
        </View>
        {error && errorIcon}
      </View>
      <UnderAmount hasFocus={hasFocus} error={error} helperText={helperText} />
    </Pressable>
  );
}

/** A large number alone. */
export const TextFieldQuantity = ({ style, ...others }: RowFieldProps) => (
  <View style={[styles.row, styles.round, styles.full, style]}>
    <FieldInput keyboardType="numeric" {...others} style={styles.quantity} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: gridUnits(6),
    paddingHorizontal: gridUnits(2),
    backgroundColor: COLORS.SURFACE[200],
    borderTopLeftRadius: gridUnits(0.5),
    borderTopRightRadius: gridUnits(0.5),
  },
  tall: { height: gridUnits(9) },
  full: { height: '100%' },
  round: { borderTopLeftRadius: gridUnits(2), borderTopRightRadius: gridUnits(2) },
  label: { marginBottom: 10 },
  large: { flex: 1, minWidth: 0, fontFamily: POPPINS_BOLD, fontSize: FontSize.XXL },
  amount: { flex: 1, minWidth: 0 },
  end: { width: gridUnits(3) },
  sign: { flex: 1 },
  cash: { flexShrink: 1, minWidth: 0, height: gridUnits(6), paddingRight: gridUnits(0.25) },
  /** Makes the input as wide as its text, which no platform's own input is. */
  measure: { opacity: 0 },
  quantity: { flex: 1, minWidth: 0, fontFamily: POPPINS_BOLD, fontSize: FontSize.XXL },
});
