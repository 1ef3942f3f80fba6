/*
 * Displays the text inputs of the app in their various states: plain, wrong, correct, disabled,
 * loading and validated, along with search boxes, icon inputs and the status bar. Most fields are
 * controlled, so a small generic wrapper keeps their text in local state, while fields that need
 * to react to their own value get a component with explicit state. The pages share a scrolling
 * container that sets padding and spacing. State lives in the components themselves, except for
 * the status bar page, which reads and writes a context.
 */
import { useRef, useState, type ComponentType, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type TextInput } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Search } from '@/components/search/Search';
import { SearchInHeader } from '@/components/search/SearchInHeader';
import { StatusBarStyle, useStatusBarContext } from '@/components/statusBar/StatusBarProvider';
import { InputCurrencyIcon, InputTextIcon } from '@/components/textFields/iconInputs';
import { TextField } from '@/components/textFields/TextField';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

/**
 * With "handled", a tap on a button or icon inside the page reaches it while the keyboard is open;
 * with the ScrollView default, the first tap would only close the keyboard. The styles constant
 * stands at the end of the module, which works because it is read only when a page renders.
 */
const Page = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
    {children}
  </ScrollView>
);

/** Keeps the text of a field that leaves it to its caller. */
function Held<P extends { value?: string; onChangeText?: (text: string) => void }>({
  field: Field,
  initial = '',
  ...props
}: { field: ComponentType<P>; initial?: string } & Omit<P, 'value' | 'onChangeText'>) {
  // The initial text is read on the first render only; changing that prop later does not reset
  // what the field holds.
  const [value, setValue] = useState(initial);
  // TypeScript cannot prove that the remaining props together with value and onChangeText make up
  // a full P again, hence the cast. The two state props come after the spread so that they win
  // over anything of the same name in it.
  return <Field {...(props as unknown as P)} value={value} onChangeText={setValue} />;
}

export function TextFields() {
  return (
    <Page>
      <Held
        field={TextField}
        label="Teléfono"
        placeholder="55 1234 5678"
        keyboardType="number-pad"
        maskType="custom"
        maskOptions={{ mask: '99 9999 9999' }}
        helperText="Te enviaremos un código"
      />
      <Held
        field={TextField}
        label="CLABE"
        keyboardType="number-pad"
        maskType="custom"
        maskOptions={{ mask: '999 999 99999999999 9' }}
      />
      <Held field={TextField} label="Con error" initial="55 12" error helperText="El número no es válido" />
      <Held field={TextField} label="Correcto" initial="55 1234 5678" isSuccess helperText="El número es correcto" />
      <Held field={TextField} label="Apagado" initial="12" disabled iconName="chevron-down" />
      <Held field={TextField.Email} label="Correo" error helperText="Ingrese su correo" />
    </Page>
  );
}

function EmptiedByCross() {
  // The error is derived from the text instead of being stored, so the two cannot disagree. It
  // starts as "55 12" and is therefore wrong; pressing the end adornment sets the empty string,
  // which clears the text and the error in one update. Typing anything afterwards brings the error
  // back.
  const [value, setValue] = useState('55 12');
  return (
    <TextField
      label="Con cruz"
      value={value}
      onChangeText={setValue}
      error={value !== ''}
      onPressEndAdornment={() => setValue('')}
    />
  );
}

export function TextFieldsForms() {
  return (
    <Page>
      <EmptiedByCross />
      <Held field={TextField.Address} label="Calle" type="Required" placeholder="Ej. Reforma" errorText="" />
      <Held field={TextField.Address} label="Colonia" type="Required" showError errorText="Ingresa la colonia" />
      <Held field={TextField.Address} label="Número" type="Recommended" showError errorText="Sin número" />
      <Held field={TextField.ClientNetsuiteId} label="Número de cliente" errorText="Ingresa tu número de cliente" />
      <Held
        field={TextField.Email}
        label="Correo validado"
        initial="ana@example.com"
        bottomBarEnabled
        bottomBarColor={COLORS.SUCCESS[500]}
        disabledBottomBar
      />
    </Page>
  );
}

function Cash() {
  const [value, setValue] = useState('');
  // The ref lets a press on the field put the cursor into its inner input. The optional call
  // covers the time before the input is mounted, when current is still null.
  const input = useRef<TextInput>(null);
  return (
    <TextField.Cash
      ref={input}
      label="Efectivo"
      value={value}
      onChangeText={setValue}
      onPress={() => input.current?.focus()}
    />
  );
}

/**
 * The paid amount is rendered without the Held wrapper because it is not editable and so has no
 * text to keep. The quantity field is put in a box of fixed size, since its width and height come
 * from the surrounding View here.
 */
export function AmountFields() {
  return (
    <Page>
      <Held field={TextField.CardPayment} label="Monto con tarjeta" initial="150" />
      <Held field={TextField.Amount} label="Monto" maskType="money" helperText="Entre $ 10 y $ 5,000" />
      <Held field={TextField.Amount} label="Monto con error" initial="5" maskType="money" error helperText="Muy bajo" />
      <TextField.Amount label="Monto pagado" editable={false} />
      <Cash />
      <View style={styles.quantity}>
        <Held field={TextField.Quantity} label="Product quantity" initial="12" textAlign="center" maxLength={4} />
      </View>
    </Page>
  );
}

export function CouponFields() {
  return (
    <Page>
      <Held field={TextField.Coupon} label="Cupón de descuento" placeholder="Ingresa el cupón" />
      <Held field={TextField.Coupon} label="Revisando" initial="HOLA10" isLoading disabled />
      <Held field={TextField.Coupon} label="Aceptado" initial="HOLA10" isValidated />
      <Held field={TextField.Coupon} label="Rechazado" initial="ADIOS" isValidated error errorText="Ya no es válido" />
    </Page>
  );
}

export function CodeFields() {
  const { t } = useTranslation();
  // The typed code and the number of resend requests are printed below the field, so the effect of
  // its callbacks can be seen and looked up through the "code" testID. With 12 typed and one
  // resend asked for, the line reads "12, 1".
  const [code, setCode] = useState('');
  // The message is owned here but can be changed from both sides: the button sets it to a
  // translated text, and the field receives the setter so that it can replace or clear it itself.
  const [error, setError] = useState('');
  const [timesAsked, setTimesAsked] = useState(0);
  return (
    <Page>
      <TextField.AccessCode
        onChangeText={setCode}
        errorMsg={error}
        setErrorMsg={setError}
        validationType="SMS"
        onResendCode={() => setTimesAsked(timesAsked + 1)}
      />
      <TypographyLegacy testID="code">{`${code}, ${timesAsked}`}</TypographyLegacy>
      <Button.Secondary title="Rechazar código" onPress={() => setError(t.errors.TOO_MANY_ACCESS_CODE_REQUESTS)} />
      <TextField.CVV value="123" error />
      <TextField.CVV disabled />
    </Page>
  );
}

export function Searches() {
  // Counts the presses of the third box, which is given onPress and no value. The count appears in
  // its placeholder, so each press is visible: "(0)" becomes "(1)".
  const [opened, setOpened] = useState(0);
  return (
    <Page>
      <Held field={Search} placeholder="Busca tu dirección" />
      <Held field={Search} placeholder="Busca tu dirección" type="SECONDARY" initial="Reforma 12" />
      <Search placeholder={`Busca una empresa (${opened})`} onPress={() => setOpened(opened + 1)} />
      <Search placeholder="Apagado" disabled />
      <Held field={SearchInHeader} placeholder="Busca productos" initial="Galletas" />
    </Page>
  );
}

export function IconInputs() {
  // One reference text is shared by the first two inputs, so typing in either, or pressing the
  // barcode icon, updates both.
  const [reference, setReference] = useState('');
  const [amount, setAmount] = useState('250');
  // Props are spread first in each input so that a later one can override them. The disabled input
  // relies on this: its own value "123456" replaces the shared reference, which leaves it
  // unchanged while the others are edited.
  const common = { value: reference, onChange: setReference };
  return (
    <Page>
      <InputTextIcon
        {...common}
        label="Referencia"
        placeholder="0000"
        rightIconName="barcode"
        rightIconLabel="Escanear"
        onRightIconPress={() => setReference('7501055300075')}
      />
      <InputTextIcon {...common} label="Con error" error="La referencia no es válida" success="No se ve" />
      <InputCurrencyIcon
        value={amount}
        onChange={setAmount}
        label="Monto a pagar"
        leftIconName="currency-dollar"
        iconColor={COLORS.SURFACE[500]}
        textAlign="right"
        keyboardType="numeric"
        success="La cantidad puede ser modificada"
      />
      <InputTextIcon {...common} value="123456" label="Apagado" disabled rightIconName="barcode" />
    </Page>
  );
}

export function StatusBar() {
  // The style and colour shown as text come from the same context that the button changes, so the
  // line confirms that the provider took the new values.
  const { state, setColor, setStyle } = useStatusBarContext();
  return (
    <Page>
      <TypographyLegacy>{`${state.style} ${state.color}`}</TypographyLegacy>
      <Button.Secondary
        title="Página blanca"
        onPress={() => {
          // Colour and content style are set separately, so they must be changed together: a light
          // background needs dark content to keep the clock and icons readable.
          setColor(COLORS.SURFACE[100]);
          setStyle(StatusBarStyle.DARK_CONTENT);
        }}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { padding: gridUnits(2), gap: gridUnits(3) },
  quantity: { height: gridUnits(8), width: gridUnits(16) },
});
