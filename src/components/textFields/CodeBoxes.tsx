import { useEffect, useEffectEvent, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type TextInput, type ViewProps } from 'react-native';
import { withoutGaps } from '@/domain/text';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useTranslation } from '@/texts/TranslationProvider';
import { HybridPressable } from '../buttons/HybridPressable';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontAlignment, TypographyLegacy } from '../typography/TypographyLegacy';
import { typeIntoBox } from './codeDigits';
import { LiveRegion } from './LiveRegion';
import { TextFieldStandard, type TextFieldProps } from './TextFieldStandard';

export interface CodeFieldProps extends ViewProps {
  /** Receives the first box. */
  ref?: Ref<TextInput>;
  /** Fills the boxes when the field first shows, and no more after that. */
  value?: string;
  /** Gets the joined code when the field first shows and at each change. */
  onChangeText?: (code: string) => void;
  disabled?: boolean;
}

interface CodeBoxesProps extends CodeFieldProps {
  length: number;
  /** A button sends the code, and may be pressed before the last digit is drawn: each is told at once. */
  hasButton?: boolean;
  /** Whether a pasted code moves the focus to the last box. */
  followsPaste?: boolean;
  /** Under the boxes; any text puts them in the error state. */
  errorText?: string;
  clearColor: string;
  onClear?: () => void;
  boxProps?: TextFieldProps;
  /** At the bottom of the field. */
  children?: ReactNode;
}

const labels = ['first-digit', 'second-digit', 'third-digit', 'fourth-digit'];

/** A short code, one digit to a box. */
export function CodeBoxes({
  ref,
  value = '',
  onChangeText,
  disabled = false,
  length,
  hasButton = false,
  followsPaste = false,
  errorText,
  clearColor,
  onClear,
  boxProps,
  style,
  children,
  ...others
}: CodeBoxesProps) {
  const { t } = useTranslation();
  const [boxes, setBoxes, freshBoxes] = useFreshState(() => Array.from({ length }, (_, index) => value.charAt(index)));
  const inputs = useRef<(TextInput | null)[]>([]);
  const code = boxes.join('');
  useImperativeHandle(ref, () => inputs.current[0]!, []);

  // The last digit often sends the code.
  const { inFront } = useLeaving();
  const report = useEffectEvent(inFront(() => onChangeText?.(code)));
  useEffect(() => report(), [code]);

  function type(index: number, text: string) {
    const newest = freshBoxes();
    const former = boxes[index]!;
    // The input of a box that was just emptied may still hold its former digit.
    const typed = newest[index] || text.length < 2 ? text : text.replace(former, '');
    const next = typeIntoBox(newest, index, typed);
    setBoxes(next.boxes);
    if (hasButton) onChangeText?.(next.boxes.join(''));
    if (next.focus !== undefined && (followsPaste || text.length !== length)) inputs.current[next.focus]?.focus();
  }

  function clear() {
    setBoxes(boxes.map(() => ''));
    onClear?.();
    inputs.current[0]?.focus();
  }

  return (
    <View {...others} style={[styles.field, style]}>
      <View style={styles.code}>
        <View style={styles.boxes}>
          {boxes.map((digit, index) => (
            <TextFieldStandard
              key={labels[index]}
              ref={(input) => {
                inputs.current[index] = input;
              }}
              label={labels[index]}
              hiddenLabel
              iconHidden
              keyboardType="number-pad"
              clean={withoutGaps}
              textAlign="center"
              placeholder={code ? undefined : '0'}
              style={styles.box}
              inputStyle={styles.digit}
              {...boxProps}
              value={digit}
              onChangeText={(text) => type(index, text)}
              disabled={disabled}
              error={Boolean(errorText)}
            />
          ))}
          {errorText ? (
            <HybridPressable aria-label={t.common.clear} onPress={clear} style={styles.clear}>
              <TablerIcon name="circle-x" size={gridUnits(2.5)} color={clearColor} />
            </HybridPressable>
          ) : null}
        </View>
        <LiveRegion text={errorText}>
          {errorText ? (
            <TypographyLegacy.Caption alignment={FontAlignment.CENTER} style={styles.error}>
              {errorText}
            </TypographyLegacy.Caption>
          ) : null}
        </LiveRegion>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { minHeight: gridUnits(17), gap: gridUnits(1), alignItems: 'center', justifyContent: 'space-between' },
  /** The boxes stay in the middle above a message that is wider than they are. */
  code: { alignItems: 'center' },
  boxes: { flexDirection: 'row', gap: gridUnits(1.5) },
  box: { width: gridUnits(6) },
  digit: { paddingHorizontal: 0 },
  clear: {
    position: 'absolute',
    right: -gridUnits(5.5),
    width: gridUnits(5.5),
    height: gridUnits(5.5),
    borderRadius: gridUnits(3),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.TRANSPARENT,
  },
  error: { marginTop: gridUnits(1), color: COLORS.DANGER[500] },
});
