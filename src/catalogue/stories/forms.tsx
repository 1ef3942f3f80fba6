/*
 * Shows the form inputs bound to react-hook-form, and next to them rows and a selection sheet
 * driven by plain state. The first form validates through a yup schema and prints what it submits;
 * the next two start with preset values and errors, so that each look appears without any typing.
 * Bound inputs receive the form's control and a field name, and that name is what ties them to
 * default values and errors. One list of banks feeds the select inputs in both kinds of form.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { object, string } from 'yup';
import { Button } from '@/components/buttons/Button';
import { FormDropdown } from '@/components/forms/FormDropdown';
import { FormField } from '@/components/forms/FormField';
import { InputCurrencyForm } from '@/components/forms/InputCurrencyForm';
import { InputDateForm } from '@/components/forms/InputDateForm';
import { InputForm } from '@/components/forms/InputForm';
import { InputFormSelect, type SelectItem } from '@/components/forms/InputFormSelect';
import { SelectBottomSheet } from '@/components/forms/SelectBottomSheet';
import { useYupValidationResolver } from '@/components/forms/useYupValidationResolver';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

/**
 * The field names here must match the name props of the inputs and the keys of the schema. Bank,
 * date and time are optional because the form starts without them, while the text fields start
 * with a string.
 */
interface Deposit {
  reference: string;
  phone: string;
  bank?: SelectItem;
  amount: string;
  date?: Date;
  time?: string;
}

/**
 * Only these two fields have rules; the others are accepted as they are. The pattern by itself
 * allows an empty text, so it is the minimum length that rejects one. "AB1" fails on length, "AB
 * 12" is long enough but fails on the space, and "AB12" passes both.
 */
const schema = object({
  reference: string().min(4, 'Escribe al menos 4 letras').matches(/^\w*$/, 'Usa letras y números, sin espacios'),
  amount: string().required('Escribe el monto'),
});

/**
 * Each name serves as the key of a select item, and its upper-case form as the value, so names
 * have to stay unique. "Bajío" becomes the key "Bajío" with the value "BAJÍO".
 */
const banks = [
  'BBVA',
  'Banorte',
  'Santander',
  'HSBC',
  'Scotiabank',
  'Inbursa',
  'Azteca',
  'Afirme',
  'Banregio',
  'Bajío',
];

export function BoundForm() {
  const resolver = useYupValidationResolver<Deposit>(schema);
  // Mode onChange runs the resolver on every edit, so messages appear while typing and not just
  // after pressing send. The empty strings given as defaults keep those inputs controlled from the
  // first render.
  const { control, handleSubmit } = useForm<Deposit>({
    resolver,
    mode: 'onChange',
    defaultValues: { reference: '', phone: '5512345678', amount: '' },
  });
  // Filled by handleSubmit, which calls the setter only when validation reports no errors. Until
  // then it is undefined, and JSON.stringify(undefined) gives undefined, so the caption stays
  // empty. A date in the result is printed as an ISO string in UTC.
  const [sent, setSent] = useState<Deposit>();
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <InputForm
        name="reference"
        control={control}
        label="Referencia"
        placeholder="ABCD1234"
        helpText="Está en tu recibo"
        rightIcon="user-circle"
        rightIconLabel="Contactos"
        firstCapitalLetter
        onPress={() => {}}
      />
      <InputForm name="phone" control={control} label="Teléfono" disabled />
      <InputFormSelect
        name="bank"
        control={control}
        label="Banco"
        subTitle="Elige una opción"
        placeholder="Selecciona un banco"
        infoText="Donde hiciste el depósito"
        data={banks.map((key) => ({ key, value: key.toUpperCase() }))}
      />
      <InputCurrencyForm
        name="amount"
        control={control}
        label="Monto"
        placeholder="0.00"
        currency="$ "
        keyboardType="decimal-pad"
      />
      <InputDateForm name="date" control={control} label="Fecha" untilToday />
      <InputDateForm name="time" control={control} label="Hora" isTimePicker />
      <Button.Primary title="Enviar" onPress={() => void handleSubmit(setSent)()} />
      <TypographyLegacy.Caption>{JSON.stringify(sent)}</TypographyLegacy.Caption>
    </ScrollView>
  );
}

/**
 * The message carried by the form itself. The phone input also gets an errorMessage prop, so that
 * field has two possible texts at once.
 */
const wrong = { type: 'validation', message: 'El número de teléfono no está completo' };

export function FormTextStates() {
  // The errors are passed in from outside, so they show at once with no resolver or submit. Their
  // keys must equal field names: phone and amount start as wrong, and the remaining fields show
  // their other states, such as hidden text, valid, multiline or disabled.
  const { control } = useForm({
    defaultValues: {
      password: 'secreto',
      code: '0321',
      phone: '55 12',
      birthDate: '05061990',
      rfcPassword: 'aa2',
      comment: 'La tienda está a un lado de la farmacia, frente al parque.',
      amount: '$ 0.50',
      paid: '$ 1,250.00',
    },
    errors: { phone: wrong, amount: { type: 'min', message: 'El monto mínimo es de $ 1.00' } },
  });
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <InputForm
        name="password"
        control={control}
        label="Contraseña"
        password
        rightIcon="eye"
        rightIconLabel="Mostrar"
        onPress={() => {}}
      />
      <InputForm name="code" control={control} label="Código postal" helpText="Hay cobertura" isValid />
      <InputForm name="phone" control={control} label="Teléfono" errorMessage="Escribe los 10 dígitos" />
      <InputForm name="birthDate" control={control} label="Fecha de nacimiento" />
      <InputForm name="rfcPassword" control={control} label="Homoclave" />
      <InputForm name="comment" control={control} label="Referencias" textInputProps={{ multiline: true }} />
      <InputCurrencyForm name="amount" control={control} label="Monto" currency="$ " />
      <InputCurrencyForm name="paid" control={control} label="Pagado" currency="$ " disabled />
    </ScrollView>
  );
}

export function FormChoiceStates() {
  // The loose record type allows field names that have no default value: country and birth exist
  // only as errors, and other has neither. Months count from zero in the Date constructor, so
  // (2026, 7, 3) is 3 August 2026 in local time. Two inputs are bound to day, so they show the
  // same value, one of them disabled.
  const { control } = useForm<Record<string, unknown>>({
    defaultValues: { bank: { key: 'Banorte', value: 'BANORTE' }, day: new Date(2026, 7, 3), time: '09:05:00' },
    errors: {
      country: { type: 'required', message: 'Selecciona un país' },
      birth: { type: 'min', message: 'Debes ser mayor de edad' },
    },
  });
  // Takes BBVA, Banorte and Santander. The default bank must have the same key and value as one of
  // these items, here the second, to stand for an option in the list.
  const data = banks.slice(0, 3).map((key) => ({ key, value: key.toUpperCase() }));
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <InputFormSelect
        name="bank"
        control={control}
        label="Banco"
        infoText="Verifica que sea tu banco"
        isValid
        data={data}
      />
      <InputFormSelect name="country" control={control} label="País" data={data} infoText="No se ve" />
      <InputFormSelect name="other" control={control} data={data} />
      <InputDateForm name="day" control={control} label="Fecha" helpText="El día del depósito" />
      <InputDateForm name="time" control={control} label="Hora" isTimePicker />
      <InputDateForm name="birth" control={control} label="Nacimiento" helpText="Como en tu INE" />
      <InputDateForm name="day" control={control} label="Fecha apagada" disabled />
    </ScrollView>
  );
}

export function FormRows() {
  const { t } = useTranslation();
  // The text and its error are held separately, because the error appears only when the field is
  // checked, not as soon as the text is empty.
  const [name, setName] = useState('');
  // Shared by the name field and the first dropdown, so pressing either dropdown marks both as
  // missing. The second dropdown gets no error prop and keeps its look, though its press sets the
  // same state.
  const [error, setError] = useState<'missing' | 'format'>();
  const form = t.yourShop.form;
  return (
    <View style={styles.list}>
      <FormField
        formKey="name"
        value={name}
        error={error}
        translations={form}
        updateForm={(text) => {
          // Typing removes the error straight away, and the next check decides again. Checking
          // with no text sets "missing"; checking with "Ana" leaves it undefined.
          setName(text);
          setError(undefined);
        }}
        checkField={() => setError(name ? undefined : 'missing')}
      />
      <FormDropdown formKey="category" translations={form} onPress={() => setError('missing')} error={error} />
      <FormDropdown formKey="category" value="Abarrotes" translations={form} onPress={() => setError('missing')} />
    </View>
  );
}

/**
 * The index is the position in this list, not the number of the month: agosto is 0 and enero is 7.
 */
const months = ['agosto', 'julio', 'junio', 'mayo', 'abril', 'marzo', 'febrero', 'enero'].map((label, index) => ({
  label,
  index,
}));

export function SelectSheet() {
  // Whether the sheet is open and which month was picked are independent, so closing without
  // picking keeps the earlier choice. Selecting only stores the item; visibility changes through
  // onClose.
  const [visible, setVisible] = useState(false);
  // Undefined until a first pick, when the text falls back to "Sin mes". The stored item is the
  // whole object, and labelProp tells the sheet which of its properties to show.
  const [month, setMonth] = useState<(typeof months)[number]>();
  return (
    <View style={styles.list}>
      <Button.Secondary title="Elegir mes" onPress={() => setVisible(true)} />
      <TypographyLegacy.Paragraph>{month?.label ?? 'Sin mes'}</TypographyLegacy.Paragraph>
      <SelectBottomSheet
        visible={visible}
        label="Seleccionar mes"
        labelProp="label"
        items={months}
        onSelect={setMonth}
        onClose={() => setVisible(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { padding: gridUnits(2), gap: gridUnits(1.5) } });
