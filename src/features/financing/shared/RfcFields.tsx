/*
 * Draws a heading and two inputs that write into the caller's form through its `control`; values
 * and rules stay with that form.
 */
import type { Control, Path } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { InputForm } from '@/components/forms/InputForm';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

/**
 * A form must use these two names; it may hold other fields besides.
 */
type RfcValues = { rfc?: string; rfcPassword?: string };

interface RfcFieldsProps<Values extends RfcValues> {
  /**
   * The last type is open so that forms whose schema converts the values to another type fit too.
   */
  control: Control<Values, unknown, any>;
  /**
   * Told which of the two fields has lost focus.
   */
  onLeave?: (name: keyof RfcValues) => void;
}

/** A tax identifier in its two parts, side by side. */
export function RfcFields<Values extends RfcValues>({ control, onLeave }: RfcFieldsProps<Values>) {
  const { applicantForm, secondApplicantForm } = useTranslation().t.finances;
  // Called as a function, not used as a component: a component made anew on each render would
  // remount its input and lose the focus. The names differ on purpose, as the field `rfcPassword`
  // has its texts under `password`. The cast is needed because TypeScript cannot derive a path of
  // the generic `Values` from these keys.
  const part = (name: keyof RfcValues, words: 'rfc' | 'password') => (
    <InputForm
      name={name as Path<Values>}
      control={control}
      label={secondApplicantForm[words]}
      placeholder={secondApplicantForm.placeholders[words]}
      textInputProps={{ autoCorrect: false, autoCapitalize: 'characters' }}
      customOnBlur={() => onLeave?.(name)}
      style={styles.half}
    />
  );
  return (
    <>
      <TypographyLegacy.H4 role="heading">{applicantForm.validateRfc}</TypographyLegacy.H4>
      <View style={styles.row}>
        {part('rfc', 'rfc')}
        {part('rfcPassword', 'password')}
      </View>
    </>
  );
}

/**
 * Equal flex gives both inputs the same width, whatever their labels.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: gridUnits(2) }, half: { flex: 1 } });
