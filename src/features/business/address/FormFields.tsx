import { useEffect } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { InputForm } from '@/components/forms/InputForm';
import { BASE_LAYOUT_DIMENSIONS, getPixelsHeight } from '@/components/tokens/pixels';
import { Typography } from '@/components/typography/Typography';
import type { AddressDTO } from '@/domain/session/account';
import { MapPreview } from '../shop/MapPreview';
import { StackV2 } from '../shop/StackV2';
import { useMyBusinessInformationEditAddressContext } from './addressContext';
import { LONGEST_REFERENCES } from './addressForm';
import { Heading, useAddressTexts } from './steps';

const found = ['zipCode', 'state', 'city', 'colonyOrNeighborhood'] as const;

export function FormFields({
  methods: { control, trigger },
}: {
  methods: Pick<UseFormReturn<AddressDTO>, 'control' | 'trigger'>;
}) {
  const { title, subTitle, fields } = useAddressTexts().form;
  const { markers } = useMyBusinessInformationEditAddressContext();
  // On a narrower phone the labels of the two numbers do not fit side by side.
  const isWide = useWindowDimensions().width >= BASE_LAYOUT_DIMENSIONS.width;
  // What the map did not know shows at once.
  useEffect(() => void trigger(), [trigger]);

  return (
    <>
      <Heading title={title} subtitle={subTitle} />
      <View style={styles.fields}>
        {found.map((name) => (
          <InputForm key={name} control={control} name={name} label={fields[name]} disabled />
        ))}
        <InputForm control={control} name="street" label={fields.street} />
        <StackV2 horizontal={isWide} gap={isWide ? 16 : 4}>
          <InputForm control={control} name="number" label={fields.number} />
          <InputForm control={control} name="interiorNumber" label={fields.interiorNumber} />
        </StackV2>
        <InputForm
          control={control}
          name="searchAddress"
          label={fields.searchAddress}
          maxLength={LONGEST_REFERENCES}
          textInputProps={{ multiline: true, numberOfLines: 4, style: styles.references }}
        />
        {markers && (
          <StackV2 style={styles.map}>
            <Typography.Caption>{fields.map}</Typography.Caption>
            <MapPreview markers={markers} />
          </StackV2>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: getPixelsHeight(4) },
  /** Four lines; an iPhone does not go by `numberOfLines`. */
  references: { minHeight: 120 },
  map: { marginBottom: getPixelsHeight(16) },
});
