/*
 * Holds the text of a billing profile and the messages on its fields, and hands the cleaned result
 * to `useSaveProfile`. Typed fields and dropdowns both write through `updateForm`, which checks
 * just the field that changed; pressing save checks them all. The three dropdowns share one sheet,
 * whose contents and target field follow from `chooser`.
 */
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { FormDropdown } from '@/components/forms/FormDropdown';
import { FormField } from '@/components/forms/FormField';
import { FormScreen } from '@/components/screens/FormScreen';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { BillingProfileTypeData, RequestInvoiceKey } from '@/domain/billing';
import { filterBillingReasonsByUserType, formHasErrors, getRequestInvoiceFieldError } from '@/domain/billingChecks';
import { withoutGaps, withoutOuterBlanks } from '@/domain/text';
import { BasketCheckoutFlowScreen } from '@/navigation/routes';
import { useKeyboard, useParams } from '@/ports/accessors';
import type { ExternalBottomSheetHandle } from '@/ports/components';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useBillingReasons, useFiscalRegime } from '@/state/orders';
import { useTranslation } from '@/texts/TranslationProvider';
import { ProfileChooser } from './ProfileChooser';
import {
  checkFields,
  getDescriptionOfFiscalRegimeByCode,
  getInitialErrors,
  getTypeOfBillingReasonByCode,
  profileToForm,
} from './profiles';
import { useSaveProfile } from './useSaveProfile';

type ChooserKey = 'legalUserType' | 'fiscalRegime' | 'billingReason';

/**
 * Drawn in this order for a `PHYSICAL` profile; other types get the single `socialReason` field in
 * their place.
 */
const NAMES = ['name', 'paternalSurname', 'maternalSurname'] as const;
/**
 * Fields in the upper part of the screen. The zip code and the two dropdowns after it are not
 * among them, so a message there alone does not scroll the form.
 */
const TOP_FIELDS = ['email', 'rfc', 'socialReason', ...NAMES] as const;
/**
 * Laid over the messages when the type changes. The other type hides some of these fields, and a
 * message left on a hidden one would still count for the save button while nobody could see or
 * correct it. The texts themselves stay in the form, so a name is back when the type is switched
 * back.
 */
const NO_NAME_ERRORS = {
  name: undefined,
  paternalSurname: undefined,
  maternalSurname: undefined,
  socialReason: undefined,
};

/** Creates a billing profile, or edits the one that it is given. */
export function RequestInvoiceForm() {
  const { t } = useTranslation();
  const texts = t.requestInvoiceInformation;
  // Only the first profile handed over is edited; with none, the form starts from the defaults.
  const edited = useParams(BasketCheckoutFlowScreen.REQUEST_INVOICE).profiles?.[0];
  const { keyboard } = useKeyboard();
  const { fetchFiscalRegimes, error: regimesError, refetch: refetchRegimes } = useFiscalRegime();
  const { fetchBillingReasons, error: reasonsError, refetch: refetchReasons } = useBillingReasons();
  const { submit, isSubmitting } = useSaveProfile(edited?.profileId);

  const [form, setForm, newestForm] = useFreshState(() => profileToForm(edited));
  // Starts without messages, even on an empty form: a field gets its first check when it changes,
  // and the untouched ones when save is pressed.
  const [errors, setErrors] = useState(() => getInitialErrors(form.legalUserType));
  // Says which list the sheet shows and which field a chosen value goes to. It is not reset on
  // closing, so the sheet keeps its rows while it disappears.
  const [chooser, setChooser] = useState<ChooserKey>('legalUserType');
  const scrolling = useRef<ScrollView>(null);
  const sheet = useRef<ExternalBottomSheetHandle>(null);

  function updateForm(value: string, key: RequestInvoiceKey) {
    // Taken from the newest state and not from the last drawing, so that two changes in between do
    // not undo each other.
    const before = newestForm();
    const changesType = key === 'legalUserType' && value !== before.legalUserType;
    setForm({ ...before, [key]: value });
    // The check sees the trimmed text, as the save will, while the form keeps what was typed.
    // Trimming the form itself would swallow the blank after a first name before the second could
    // be typed.
    setErrors((errorsBefore) => ({
      ...errorsBefore,
      ...(changesType && NO_NAME_ERRORS),
      [key]: getRequestInvoiceFieldError(value.trim(), key, before.legalUserType),
    }));
  }
  function openBottomSheet(key: ChooserKey) {
    // The key has to be set along with the opening, or the sheet would come up with the list of
    // the dropdown used before.
    setChooser(key);
    sheet.current?.present();
  }
  function handleSubmit() {
    keyboard.dismiss();
    // Outer blanks are removed only in this copy; the fields on the screen stay as typed.
    const profile = withoutOuterBlanks(newestForm());
    const found = checkFields(profile);
    // Set whether or not the check passes, so old messages are replaced in both cases.
    setErrors(found);
    // `autoCapitalize` is only a hint to the keyboard, and pasted text escapes it, so the capitals
    // are made here: "abc" is sent as "ABC".
    if (!formHasErrors(found)) submit({ ...profile, rfc: profile.rfc.toUpperCase() });
    // Out of sight of the button, their messages would leave it grey without a reason.
    if (TOP_FIELDS.some((key) => found[key])) scrolling.current?.scrollTo({ y: 0 });
  }

  // Undefined until the list has been read, which is what makes the chooser show its loader or its
  // failure instead of rows.
  const regimes = fetchFiscalRegimes?.regimes;
  const reasons = fetchBillingReasons?.reasons;
  // The form holds a code, while the texts go by type. Until the reasons are there, or if none has
  // this code, the dropdown shows no value although the form still has one.
  const reasonType = getTypeOfBillingReasonByCode(form.billingReason, reasons);
  // The legal types are built in and need no `read`. The reasons are filtered by the type now in
  // the form, so their rows change with it.
  const choosers = {
    legalUserType: {
      title: texts.legalUserTypeTitle,
      rows: BillingProfileTypeData.map((value) => ({ value, text: texts.types[value] })),
      height: gridUnits(30),
    },
    fiscalRegime: {
      title: texts.taxRegimes,
      rows: regimes?.map((regime) => ({ value: regime.code, text: regime.description })),
      read: { error: regimesError, refetch: refetchRegimes },
    },
    billingReason: {
      title: texts.billingReasonsTitle,
      rows: filterBillingReasonsByUserType(form.legalUserType, reasons)?.map((reason) => ({
        value: reason.code,
        text: texts.billingReasons[reason.type],
      })),
      read: { error: reasonsError, refetch: refetchReasons },
    },
  };

  // Enough for a dropdown, which shows a description in place of the stored code. `typed` adds the
  // raw value and the writing back.
  const common = (key: RequestInvoiceKey) => ({ formKey: key, error: errors[key], translations: texts.form });
  const typed = (key: RequestInvoiceKey) => ({ ...common(key), value: form[key], updateForm });
  return (
    <FormScreen
      scrolling={scrolling}
      actions={
        <Button.Primary
          title={t.common.save}
          disabled={formHasErrors(errors)}
          isLoading={isSubmitting}
          onPress={handleSubmit}
        />
      }
    >
      <TypographyLegacy.H4 role="heading">
        {edited ? t.basketCheckout.editProfileLabel : t.basketCheckout.createProfileLabel}
      </TypographyLegacy.H4>
      <FormDropdown
        {...common('legalUserType')}
        value={texts.types[form.legalUserType]}
        onPress={() => openBottomSheet('legalUserType')}
      />
      <FormField {...typed('email')} keyboardType="email-address" autoCapitalize="none" />
      <FormField {...typed('rfc')} clean={withoutGaps} autoCapitalize="characters" autoCorrect={false} />
      {form.legalUserType === 'PHYSICAL' ? (
        NAMES.map((key) => <FormField key={key} {...typed(key)} />)
      ) : (
        <FormField {...typed('socialReason')} />
      )}
      <FormField {...typed('zipCode')} />
      <FormDropdown
        {...common('fiscalRegime')}
        value={getDescriptionOfFiscalRegimeByCode(form.fiscalRegime, regimes)}
        onPress={() => openBottomSheet('fiscalRegime')}
      />
      <FormDropdown
        {...common('billingReason')}
        value={reasonType && texts.billingReasons[reasonType]}
        onPress={() => openBottomSheet('billingReason')}
      />
      <ProfileChooser sheet={sheet} {...choosers[chooser]} onChoose={(value) => updateForm(value, chooser)} />
    </FormScreen>
  );
}
