/*
 * Collects the tax data for an invoice and hands a checked request on to the loading screen. The
 * form shown is put together on each render from blanks, the stored fiscal data and the user's
 * edits, so that the edits alone need to be kept here. Typing clears the error of a field,
 * checkField works it out again, and a submit checks all billing keys before it navigates. Type
 * and usage are picked from one bottom sheet that both dropdowns share.
 */
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ChoiceRows } from '@/components/forms/ChoiceRows';
import { FormDropdown } from '@/components/forms/FormDropdown';
import { FormField } from '@/components/forms/FormField';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { FormScreen } from '@/components/screens/FormScreen';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { BillingKey } from '@/domain/billing';
import {
  formHasErrors,
  getBillingFieldError,
  isBillingType,
  isBillingUsage,
  type FieldErrors,
} from '@/domain/billingChecks';
import { withoutGaps, withoutOuterBlanks } from '@/domain/text';
import { RootFlowName } from '@/navigation/routes';
import { screenHeight } from '@/platform/screenHeight';
import { useBottomSheetComponent, useKeyboard, useNavigation } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useAuthEmailVerified, useGetDecodedFiscalDataWithEmail } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';

/**
 * Lowest layer of the form: a key that neither the stored data nor the edits carry still reads as
 * an empty string.
 */
const EMPTY = { name: '', rfc: '', email: '', type: '', usage: '' };
/**
 * A ceiling and not an exact length: the RFC of a person has 13 characters, that of a company 12.
 * Shorter input is left to the field check.
 */
const RFC_LENGTH = 13;
const STILL_READABLE = { color: COLORS.SURFACE[700] };

/** An address that has been verified stays as it is. */
function useIsEmailLocked(email?: string) {
  const { emailVerified } = useAuthEmailVerified();
  const { handleGlobalError } = useHandleGlobalError();
  // Starts open and can only turn to locked. A check that fails leaves the address editable and
  // passes the error to the global handler.
  const [isLocked, setIsLocked] = useState(false);
  useEffect(() => {
    // While the stored data is still loading there is no address to ask about; the effect runs
    // again when one arrives.
    if (!email) return;
    emailVerified().then(
      ({ hasBeenVerified }) => hasBeenVerified && setIsLocked(true),
      (error: unknown) => handleGlobalError({ error }),
    );
  }, [email, emailVerified, handleGlobalError]);
  return isLocked;
}

export function BillingForm({ orderId }: { orderId?: string }) {
  const { t } = useTranslation();
  const texts = t.basketCheckout.shoppingBasket.billing;
  const { currentFlow } = useNavigation(RootFlowName.BILLING);
  const { keyboard } = useKeyboard();
  const { BottomSheet } = useBottomSheetComponent();
  useStatusBarOnFocus(StatusBarStyle.DARK_CONTENT, COLORS.SURFACE[100]);

  const { fiscalDataWithEmail: stored, isLoading } = useGetDecodedFiscalDataWithEmail();
  const isEmailLocked = useIsEmailLocked(stored?.email);
  // Holds just the fields that the user has changed. The third value is a function, called by
  // newestForm so that checks and submits do not depend on the edits captured by the last render.
  const [edits, setEdits, newestEdits] = useFreshState<Partial<typeof EMPTY>>({});
  const [errors, setErrors] = useState<FieldErrors<BillingKey>>({});
  // Kept apart from isChoosing: closing the sheet leaves this value alone, so its label and rows
  // do not switch at that moment.
  const [chooser, setChooser] = useState<'type' | 'usage'>('type');
  const [isChoosing, setIsChoosing] = useState(false);
  // Later spreads win. With a stored name 'Ana' and an edit 'Eva' the form holds 'Eva', and an
  // edit of '' empties the field. The locked address comes last, so it overrules even an edit
  // typed before the verification was answered.
  const formWith = (edited: typeof edits) => ({
    ...EMPTY,
    ...stored,
    ...edited,
    ...(isEmailLocked && { email: stored?.email ?? '' }),
  });
  const form = formWith(edits);
  // Trimmed for checking and sending. The inputs show the untrimmed form, as otherwise a space
  // typed before the next word would vanish at once.
  const newestForm = () => withoutOuterBlanks(formWith(newestEdits()));

  // The old error goes as soon as the value changes, which also frees the submit button; the next
  // check or submit can set it again.
  const updateForm = (value: string, key: BillingKey) => {
    setEdits((before) => ({ ...before, [key]: value }));
    setErrors((before) => ({ ...before, [key]: undefined }));
  };
  // Replaces the error of this one field, so fields that the user has not reached yet are not
  // marked.
  const checkField = (key: BillingKey) =>
    setErrors((before) => ({ ...before, [key]: getBillingFieldError(newestForm()[key], key) }));

  function handleSubmit() {
    keyboard.dismiss();
    // Taken once, so the values that are checked are the very ones that are sent.
    const request = newestForm();
    const found = Object.fromEntries(
      Object.values(BillingKey).map((key) => [key, getBillingFieldError(request[key], key)]),
    );
    // Set before the guard below, so that a refused submit marks all faulty fields together.
    setErrors(found);
    // Separate constants let the two guards narrow them from plain strings to the billing types;
    // narrowing a property of request would not carry over into a spread of it.
    const { type, usage } = request;
    if (formHasErrors(found) || !isBillingType(type) || !isBillingUsage(usage)) return;
    // Upper case is applied here because autoCapitalize merely steers the on-screen keyboard:
    // pasted small letters stay small. The narrowed type and usage follow the spread to replace
    // the plain strings. Without an orderId the next screen saves the tax data and touches no
    // order.
    currentFlow.pushToBillingLoading({ ...request, rfc: request.rfc.toUpperCase(), type, usage, orderId });
  }

  // Has to stay below the hooks, since React needs the same hooks in the same order on each
  // render.
  if (isLoading) return <SafeAreaScreen />;

  // Maps each stored key to its translated text. The dropdowns look their text up here, and the
  // sheet turns the same table into its rows.
  const choices: Record<typeof chooser, Record<string, string>> = { type: t.billing.types, usage: t.billing.usages };
  const common = (key: BillingKey) => ({ formKey: key, error: errors[key], translations: t.billing.form });
  // For the text inputs, which show the raw value. The dropdowns take just the common part,
  // because they show a translated text instead of the stored key.
  const typed = (key: BillingKey) => ({ ...common(key), value: form[key] ?? '', updateForm, checkField });
  return (
    <FormScreen
      actions={<Button.Primary title={texts.requestInvoice} disabled={formHasErrors(errors)} onPress={handleSubmit} />}
    >
      <TypographyLegacy.H3 role="heading">{texts.inputTaxData}</TypographyLegacy.H3>
      <TypographyLegacy.Caption color={FontColor.MEDIUM}>{texts.helpData}</TypographyLegacy.Caption>
      <FormField {...typed('name')} />
      <FormField
        {...typed('rfc')}
        clean={withoutGaps}
        maxLength={RFC_LENGTH}
        autoCapitalize="characters"
        autoCorrect={false}
      />
      <FormField
        {...typed('email')}
        disabled={isEmailLocked}
        inputDisabledStyle={STILL_READABLE}
        keyboardType="email-address"
        autoCapitalize="none"
      />
      {(['type', 'usage'] as const).map((key) => (
        <FormDropdown
          key={key}
          {...common(key)}
          value={choices[key][form[key]]}
          onPress={() => {
            setChooser(key);
            setIsChoosing(true);
          }}
        />
      ))}
      <BottomSheet
        isVisible={isChoosing}
        onClose={() => setIsChoosing(false)}
        height={screenHeight() / 2}
        showLabel
        label={chooser === 'type' ? texts.dataBilling.billingType : texts.dataBilling.useInvoice}
        content={
          <ScrollView>
            <ChoiceRows
              rows={Object.entries(choices[chooser]).map(([value, text]) => ({ value, text }))}
              onChoose={(value) => {
                // The value is the key of the translation table and not the text shown, so what is
                // stored does not depend on the language.
                updateForm(value, chooser);
                setIsChoosing(false);
              }}
            />
          </ScrollView>
        }
      />
    </FormScreen>
  );
}
