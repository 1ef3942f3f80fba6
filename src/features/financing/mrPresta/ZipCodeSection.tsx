/*
 * Turns a typed postal code into a city, a state and a neighbourhood within the surrounding form.
 * Each change of the code starts a look-up that waits for a pause in typing, asks, and fills the
 * fields only if no newer change has come. The neighbourhood becomes a select when there are
 * several to choose from, and otherwise a disabled text field.
 */
import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { InputForm } from '@/components/forms/InputForm';
import { InputFormSelect, type SelectItem } from '@/components/forms/InputFormSelect';
import type { ZipCodeInformation } from '@/domain/configuration/marketplace';
import { ZipCodeNotFoundError } from '@/domain/errors';
import { useClock } from '@/ports/accessors';
import { useNewest } from '@/state/hooks/useNewest';
import { useCheckZipCode } from '@/state/remoteConfiguration';
import { useTranslation } from '@/texts/TranslationProvider';
import { useOnFieldChange } from '../shared/formHooks';
import { asOption } from '../shared/rules';
import { Spaced } from '../shared/Spaced';
import type { AddressValues } from './forms';

/**
 * The address schema demands the same least length.
 */
const SHORTEST_ZIP_CODE = 4;
/** Milliseconds without typing before the look-up. */
const PAUSE = 100;

/** The postal code, and the three fields that follow from it. */
export function ZipCodeSection() {
  const { addressForm: texts, validations } = useTranslation().t.finances;
  const form = useFormContext<AddressValues>();
  const { checkZipCode } = useCheckZipCode();
  const { clock } = useClock();
  const { begin } = useNewest();
  // Filled only when a place has more than one settlement; that alone decides between select and
  // text field.
  const [colonies, setColonies] = useState<SelectItem[]>([]);
  const clearMessages = () => form.clearErrors(['zipCode', 'colonyOrNeighborhood']);

  // One name is filled in directly. With two or more the field is emptied and the names become
  // options, so the user must choose. Without a place everything is emptied, so nothing of an
  // earlier code remains.
  function fill(place?: ZipCodeInformation) {
    const names = place?.settlementNames ?? [];
    form.setValue('colonyOrNeighborhood', names.length === 1 ? names[0]! : '');
    form.setValue('city', place?.municipality ?? '');
    form.setValue('state', place?.stateName ?? '');
    setColonies(names.length > 1 ? names.map(asOption) : []);
  }

  async function lookUp(zipCode: string) {
    // Begins before the length is tested, so that shortening the code also outdates a look-up
    // under way. Otherwise the answer for 06700 could still arrive after the user had cut it to
    // 067.
    const isNewest = begin();
    if (zipCode.length < SHORTEST_ZIP_CODE) return;
    clearMessages();
    await clock.sleep(PAUSE);
    // Of several quick keystrokes only the last gets past this line, and so only one request goes
    // out.
    if (!isNewest()) return;

    await checkZipCode(zipCode).then(
      ([place]) => {
        // Asked again, because the user may have typed on during the request.
        if (!isNewest()) return;
        fill(place);
        // Cleared once more, so that a message set during the look-up does not outlast a place
        // that was found.
        if (place) clearMessages();
      },
      (error: unknown) => {
        // Only an unknown code empties the fields and sets a message. Other failures leave the
        // form as it stands.
        if (!isNewest() || !(error instanceof ZipCodeNotFoundError)) return;
        form.setError('zipCode', { message: validations.zipCode });
        fill(undefined);
      },
    );
  }
  useOnFieldChange(form, (name) => name === 'zipCode' && void lookUp(form.getValues('zipCode')));

  const { control } = form;
  const colony = { control, name: 'colonyOrNeighborhood' as const, label: texts.colonyOrNeighborhood };
  return (
    <>
      <InputForm control={control} name="zipCode" label={texts.zipCode} />
      {colonies.length > 0 ? (
        <Spaced>
          <InputFormSelect {...colony} data={colonies} />
        </Spaced>
      ) : (
        <InputForm {...colony} disabled />
      )}
      <InputForm control={control} name="city" label={texts.city} disabled />
      <InputForm control={control} name="state" label={texts.state} disabled />
    </>
  );
}
