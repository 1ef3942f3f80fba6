/*
 * Shows the chosen marker's address as an editable form, the second of the three steps. The marker
 * comes from the shared address context and fills the fields; on a valid submit the typed values
 * go back into that context as the new address, and the processing screen picks them up from
 * there.
 */
import { useForm, useFormState } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';
import { useFaultInSight } from '@/components/forms/useFaultInSight';
import { useYupValidationResolver } from '@/components/forms/useYupValidationResolver';
import { SeparateStepper } from '@/components/headers/SeparateStepper';
import type { AddressDTO } from '@/domain/session/account';
import { MY_BUSINESS_INFORMATION_EDIT_SCREENS } from '@/navigation/routes';
import { useKeyboard, useNavigation } from '@/ports/accessors';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useTranslation } from '@/texts/TranslationProvider';
import {
  useMyBusinessInformationEditAddressContext,
  useMyBusinessInformationEditAddressUpdaterContext,
} from './addressContext';
import { addressOfMarker, firstFault, getAddressSchema } from './addressForm';
import { FormFields } from './FormFields';
import { MARGIN } from './frames';
import { SheetStep, useAddressTexts } from './steps';

export function Form() {
  const { t } = useTranslation();
  const { button } = useAddressTexts().form;
  const { currentFlow } = useNavigation(MY_BUSINESS_INFORMATION_EDIT_SCREENS.ADDRESS);
  const { keyboard } = useKeyboard();
  const { markers, isValidAddress } = useMyBusinessInformationEditAddressContext();
  const { setNewAddress } = useMyBusinessInformationEditAddressUpdaterContext();
  const resolver = useYupValidationResolver<AddressDTO>(getAddressSchema(t));
  const address = addressOfMarker(markers?.[0]);
  // React Hook Form resets the fields when the content of `values` changes, so another marker
  // replaces what was typed for the former one. Both options get the same object, which keeps the
  // first render and later updates alike.
  const { control, trigger, getValues } = useForm<AddressDTO>({
    mode: 'onChange',
    defaultValues: address,
    values: address,
    resolver,
  });
  const { inFront } = useLeaving();
  const state = useFormState({ control });
  const { isValid } = state;
  // `scrolling` belongs to the ScrollView here, while the rest goes to FormFields, whose fields
  // report their places and focus through it.
  const { scrolling, ...sight } = useFaultInSight(firstFault(state));

  // The check takes a moment, in which the person may go back.
  const goOn = inFront(() => {
    keyboard.dismiss();
    // As typed: the schema's own result is trimmed.
    setNewAddress(getValues());
    // Must follow setNewAddress, because the processing screen starts its update from the address
    // in the context.
    currentFlow.pushToProcessing();
  });
  const update = async () => {
    // Checks every field once more at the press; trigger resolves to false when one fails, and
    // then nothing is stored and no screen is opened.
    if (await trigger()) goOn();
  };

  return (
    <SheetStep button={{ title: button.update, disabled: !isValidAddress || !isValid, onPress: () => void update() }}>
      <ScrollView ref={scrolling} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
        <SeparateStepper index={1} steps={3} withCounter style={styles.stepper} />
        <FormFields methods={{ control, trigger }} sight={sight} />
      </ScrollView>
    </SheetStep>
  );
}

/**
 * The column's gap of a quarter MARGIN and the stepper's own three quarters add up to one whole
 * MARGIN beneath the stepper.
 */
const styles = StyleSheet.create({
  column: { gap: MARGIN / 4, padding: MARGIN },
  stepper: { marginBottom: MARGIN * 0.75 },
});
