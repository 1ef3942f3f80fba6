import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { dateToReadFormat } from '@/domain/dates';
import { screenHeight } from '@/platform/screenHeight';
import { useBottomSheetComponent } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { FieldMessage } from '../textFields/FieldMessage';
import { gridUnits } from '../tokens/gridUnits';
import { getPixelsHeight } from '../tokens/pixels';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { CustomVerticalDatePicker } from '../wheels/CustomVerticalDatePicker';
import { CustomVerticalTimePicker } from '../wheels/CustomVerticalTimePicker';
import { ChoiceField } from './ChoiceField';
import { dateSheetHeight } from './dateSheetHeight';
import { edgeColor, FormBox } from './FormBox';
import { useFormField, type FormBinding } from './FormBinding';

/** The field's value is a `Date`, or a text "HH:MM:SS" with `isTimePicker`. */
interface InputDateFormProps<Values extends FieldValues> extends FormBinding<Values> {
  label?: string;
  style?: StyleProp<ViewStyle>;
  defaultValue?: Date | string;
  disabled?: boolean;
  helpText?: string;
  /** Of the box. */
  inputStyle?: StyleProp<ViewStyle>;
  isTimePicker?: boolean;
  /** No day after today can be chosen. */
  untilToday?: boolean;
}

export function InputDateForm<Values extends FieldValues>({
  name,
  control,
  label,
  style,
  defaultValue,
  disabled = false,
  helpText,
  inputStyle,
  isTimePicker = false,
  untilToday = false,
}: InputDateFormProps<Values>) {
  const { t } = useTranslation();
  const { BottomSheet } = useBottomSheetComponent();
  const { error, value, onChange } = useFormField<Date | string, Values>({ name, control }, defaultValue);
  const [isOpen, setOpen] = useState(false);
  const text = isTimePicker ? (value as string) || 'HH:MM:SS' : dateToReadFormat(value as Date);

  const picker = {
    onSelectDate: (chosen: Date | string) => {
      onChange(chosen);
      setOpen(false);
    },
    onClose: () => setOpen(false),
  };
  return (
    <FormBox
      label={label}
      edge={edgeColor(Boolean(value) && !disabled, Boolean(error))}
      style={style}
      boxStyle={inputStyle}
      message={
        <>
          <FieldMessage text={helpText} color={FontColor.SURFACE600} />
          <FieldMessage text={error?.message} color={FontColor.DANGER} />
        </>
      }
    >
      <ChoiceField
        label={label}
        text={text}
        errorText={error?.message}
        disabled={disabled}
        onPress={() => setOpen(true)}
        style={styles.field}
      >
        <TypographyLegacy.Paragraph color={disabled || !value ? FontColor.GREY : FontColor.DARK}>
          {text}
        </TypographyLegacy.Paragraph>
      </ChoiceField>
      <BottomSheet
        isVisible={isOpen}
        onClose={picker.onClose}
        height={480}
        initialModalHeightForce={dateSheetHeight(screenHeight())}
        disabledGesture
        showCloseButton={false}
        showLabel
        labelContainerHeight={55}
        label={
          <TypographyLegacy.H4 role="heading">{t.basketCheckout.bottomSheetDatePicker.otherTitle}</TypographyLegacy.H4>
        }
        content={
          isTimePicker ? (
            <CustomVerticalTimePicker {...picker} selected={value as string} />
          ) : (
            <CustomVerticalDatePicker {...picker} selectedDate={value as Date} untilToday={untilToday} />
          )
        }
      />
    </FormBox>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, minHeight: getPixelsHeight(50), justifyContent: 'center', padding: gridUnits(1.5) },
});
