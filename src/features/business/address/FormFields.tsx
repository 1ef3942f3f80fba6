import { useEffect } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { StyleSheet, useWindowDimensions, View, type LayoutChangeEvent, type TextInputProps } from 'react-native';
import { InputForm } from '@/components/forms/InputForm';
import type { useFaultInSight } from '@/components/forms/useFaultInSight';
import { BASE_LAYOUT_DIMENSIONS, getPixelsHeight } from '@/components/tokens/pixels';
import { Typography } from '@/components/typography/Typography';
import type { AddressDTO } from '@/domain/session/account';
import { MapPreview } from '../shop/MapPreview';
import { StackV2 } from '../shop/StackV2';
import { useMyBusinessInformationEditAddressContext } from './addressContext';
import { FOUND, LONGEST_REFERENCES, type ShownField } from './addressForm';
import { Heading, useAddressTexts } from './steps';

interface FormFieldsProps {
  methods: Pick<UseFormReturn<AddressDTO>, 'control' | 'trigger'>;
  /** Hears where the fields stand and which one is typed in. */
  sight: Omit<ReturnType<typeof useFaultInSight<ShownField>>, 'scrolling'>;
}

export function FormFields({ methods: { control, trigger }, sight }: FormFieldsProps) {
  const { title, subTitle, fields } = useAddressTexts().form;
  const { markers } = useMyBusinessInformationEditAddressContext();
  // On a narrower phone the labels of the two numbers do not fit side by side.
  const isWide = useWindowDimensions().width >= BASE_LAYOUT_DIMENSIONS.width;
  // What the map did not know shows at once. The form takes the marker's values after this effect, and drops a check
  // that is under way then.
  useEffect(() => void Promise.resolve().then(() => trigger()), [trigger, markers]);

  const input = (name: ShownField, textInputProps?: TextInputProps) => ({
    control,
    name,
    label: fields[name],
    textInputProps: { ...textInputProps, onFocus: () => sight.onFieldFocus(name) },
    customOnBlur: () => sight.onFieldBlur(name),
  });
  const holding =
    (...names: ShownField[]) =>
    (event: LayoutChangeEvent) =>
      names.forEach((name) => sight.onFieldLayout(name, event));

  // Each row stands in the scrolling column itself, by which its place is told.
  return (
    <>
      <View style={styles.heading}>
        <Heading title={title} subtitle={subTitle} />
      </View>
      {[...FOUND, 'street' as const].map((name) => (
        <View key={name} onLayout={holding(name)}>
          <InputForm {...input(name)} disabled={name !== 'street'} />
        </View>
      ))}
      <StackV2 horizontal={isWide} gap={isWide ? 16 : 4} onLayout={holding('number', 'interiorNumber')}>
        <InputForm {...input('number')} />
        <InputForm {...input('interiorNumber')} />
      </StackV2>
      <View onLayout={holding('searchAddress')}>
        <InputForm
          {...input('searchAddress', { multiline: true, numberOfLines: 4, style: styles.references })}
          maxLength={LONGEST_REFERENCES}
        />
      </View>
      {markers && (
        <StackV2 style={styles.map}>
          <Typography.Caption>{fields.map}</Typography.Caption>
          <MapPreview markers={markers} />
        </StackV2>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: getPixelsHeight(12) },
  /** Four lines; an iPhone does not go by `numberOfLines`. */
  references: { minHeight: 120 },
  map: { marginBottom: getPixelsHeight(16) },
});
