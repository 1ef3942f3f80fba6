import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { FlatList, StyleSheet, View } from 'react-native';
import { screenHeight } from '@/platform/screenHeight';
import { useBottomSheetComponent } from '@/ports/accessors';
import { FieldMessage } from '../textFields/FieldMessage';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontAlignment, FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { ChoiceField } from './ChoiceField';
import { edgeColor } from './FormBox';
import { useFormField, type FormBinding } from './FormBinding';
import { Touchable } from '../buttons/Touchable';

/** The whole item is the field's value. */
export interface SelectItem {
  /** The text shown. */
  key: string;
  value: string;
}

interface InputFormSelectProps<Values extends FieldValues> extends FormBinding<Values> {
  data: SelectItem[];
  /** Above the field, and the title of the sheet. */
  label?: string;
  /** Second line of the sheet's title. */
  subTitle?: string;
  placeholder?: string;
  isValid?: boolean;
  /** Below the field, while it has no error. */
  infoText?: string;
  /** Of the sheet, in points. Default: half the screen. */
  height?: number;
}

export function InputFormSelect<Values extends FieldValues>({
  name,
  control,
  data,
  label,
  subTitle,
  placeholder = 'Select',
  isValid = false,
  infoText,
  height = screenHeight() / 2,
}: InputFormSelectProps<Values>) {
  const { BottomSheet } = useBottomSheetComponent();
  const { error, value, onChange } = useFormField<SelectItem, Values>({ name, control });
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const text = value?.key || placeholder;

  return (
    <View>
      {label ? <TypographyLegacy.Caption aria-hidden>{label}</TypographyLegacy.Caption> : null}
      <ChoiceField
        label={label}
        text={text}
        errorText={error?.message}
        onPress={() => setOpen(true)}
        style={[styles.field, { borderBottomColor: edgeColor(isValid || Boolean(value?.value), Boolean(error)) }]}
      >
        <TypographyLegacy.Paragraph color={value?.key ? FontColor.DARK : FontColor.MEDIUM} style={styles.text}>
          {text}
        </TypographyLegacy.Paragraph>
        <TablerIcon name="chevron-down" size={gridUnits(2.5)} color={COLORS.SURFACE[700]} />
      </ChoiceField>
      <FieldMessage
        text={error ? error.message : infoText}
        color={error ? FontColor.DANGER : FontColor.SURFACE600}
        tint={isValid && !error ? COLORS.SECONDARY_GREEN[400] : undefined}
      />
      <BottomSheet
        isVisible={isOpen}
        onClose={close}
        height={height}
        disabledGesture
        showCloseButton={false}
        showLabel={Boolean(label)}
        labelContainerHeight={gridUnits(subTitle ? 10 : 7)}
        label={
          <View>
            <TypographyLegacy.H4 role="heading" alignment={FontAlignment.CENTER}>
              {label}
            </TypographyLegacy.H4>
            {subTitle ? (
              <TypographyLegacy.Caption alignment={FontAlignment.CENTER} color={FontColor.MEDIUM}>
                {subTitle}
              </TypographyLegacy.Caption>
            ) : null}
          </View>
        }
        content={
          <FlatList
            role="radiogroup"
            data={data}
            keyExtractor={(item) => item.value}
            renderItem={({ item }) => (
              <Touchable
                role="radio"
                aria-checked={item.value === value?.value}
                onPress={() => {
                  onChange(item);
                  close();
                }}
                style={styles.row}
              >
                <TypographyLegacy.Paragraph alignment={FontAlignment.CENTER}>{item.key}</TypographyLegacy.Paragraph>
              </Touchable>
            )}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', minHeight: gridUnits(6), borderBottomWidth: 2 },
  text: { flex: 1 },
  row: { padding: gridUnits(1.5), borderBottomWidth: 0.8, borderBottomColor: COLORS.SURFACE[400] },
});
