import { useEffect, useEffectEvent, useRef } from 'react';
import { useWatch, type DefaultValues, type FieldValues, type Path } from 'react-hook-form';
import type { AnySchema } from 'yup';
import { useHandleGlobalError } from '@/state/errorBus';
import { useCheckedForm, useOnFieldChange } from '../shared/formHooks';
import { isFilled } from '../shared/rules';
import type { Prospect } from './forms';
import { useUpdateGiroPersonalInformation } from './operations';
import type { Application } from './WithApplication';

interface SavedForm<Values extends FieldValues> {
  /** The route name under which a failed save is reported. */
  screen: string;
  schema: AnySchema;
  /** `held` is what the form holds, when it has been filled before. */
  valuesOf: (prospect: Prospect, held?: Values) => Values;
  prospectOf: (values: Values, stored: Prospect) => Prospect;
  /** The fields that are chosen and not typed: they have no moment of being left. */
  choices: Path<Values>[];
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** A form that is filled from the application, and saves each entry into it at once. */
export function useSavedForm<Values extends FieldValues>(
  { onboarding, isRead }: Application,
  { screen, schema, valuesOf, prospectOf, choices }: SavedForm<Values>,
) {
  const { prospect } = onboarding;
  const form = useCheckedForm<Values>(schema, 'all', valuesOf(prospect) as DefaultValues<Values>);
  const { updateGiroPersonalInformation, isLoading: isSaving } = useUpdateGiroPersonalInformation();
  const { handleGlobalError } = useHandleGlobalError();

  // The answer to one field's save is a changed record too, and must not wipe what was typed meanwhile.
  const changed = useRef(new Set<string>());
  useOnFieldChange(form, (name, isByPerson) => isByPerson && changed.current.add(name));
  const fill = useEffectEvent((from: Prospect) => {
    const held = form.getValues();
    for (const [name, value] of Object.entries(valuesOf(from, held))) {
      if (changed.current.has(name) || !isFilled(value) || isSame(value, held[name])) continue;
      form.setValue(name as Path<Values>, value, { shouldValidate: true });
    }
  });
  useEffect(() => fill(prospect), [prospect]);

  /** The save that waits for those before it. It takes the form as it stands when its turn comes, so one is enough. */
  const waiting = useRef<ReturnType<typeof updateGiroPersonalInformation>>(undefined);
  function send() {
    waiting.current ??= updateGiroPersonalInformation((stored) => {
      waiting.current = undefined;
      const record = stored ?? onboarding;
      return { ...record, prospect: { ...record.prospect, ...prospectOf(form.getValues(), record.prospect) } };
    });
    return waiting.current;
  }
  /** Nobody waits for it, and the next save carries the same. */
  const saveQuietly = () => void send().catch(() => undefined);

  const chosen = JSON.stringify(useWatch({ control: form.control, name: choices }));
  const saveChoices = useEffectEvent(saveQuietly);
  useEffect(() => {
    if (isRead) saveChoices();
  }, [isRead, chosen]);

  return {
    form,
    isSaving,
    save: () =>
      send().then(
        (answer) => ({ ...answer }),
        (error: unknown) => void handleGlobalError({ error, screen }),
      ),
    saveField: (name: Path<Values>) => void form.trigger(name).then((isValid) => isValid && saveQuietly()),
    /** Sets a field as if the person had. */
    change(name: Path<Values>, value: Values[Path<Values>]) {
      changed.current.add(name);
      form.setValue(name, value);
    },
  };
}
