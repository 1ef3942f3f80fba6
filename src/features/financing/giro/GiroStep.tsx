import { useRef } from 'react';
import { useFormState, type FieldValues } from 'react-hook-form';
import type { ScrollView } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useKeyboard } from '@/ports/accessors';
import { useLeaving } from '@/state/useLeaving';
import { useSubmit } from '@/state/useSubmit';
import { useTranslation } from '@/texts/TranslationProvider';
import type { AnyForm } from '../shared/formHooks';
import { FormStep, type FormStepProps } from '../shared/FormStep';
import { ComeBackLater } from './ComeBackLater';
import { PressGuard } from './PressGuard';

/** Every page of this application stands on the first of the three steps. */
export function GiroPage(props: Omit<FormStepProps, 'stepper'>) {
  const { creditRequest } = useTranslation().t.finances.applicantForm;
  return <FormStep stepper={{ index: 0, label: creditRequest }} {...props} />;
}

interface GiroStepProps<Values extends FieldValues> extends Pick<FormStepProps, 'title' | 'children'> {
  form: AnyForm<Values>;
  isSaving: boolean;
  /** Saves the form as it stands; nothing when that failed. */
  save: () => Promise<{ message?: string } | undefined>;
  /** After the main button's save. */
  onSaved?: (message?: string) => void;
  /** The fields that a small phone shows only further down. */
  lastFields?: (keyof Values & string)[];
}

/** A form of the application with its two ways on, each of which saves first. */
export function GiroStep<Values extends FieldValues>({
  form,
  isSaving,
  save,
  onSaved,
  lastFields = [],
  ...page
}: GiroStepProps<Values>) {
  const { button } = useTranslation().t.finances.applicantForm;
  const { errors } = useFormState({ control: form.control });
  const { keyboard } = useKeyboard();
  const { hasLeft } = useLeaving();
  const scrolling = useRef<ScrollView>(null);

  async function saveAndGoOn() {
    keyboard.dismiss();
    const answer = await save();
    if (answer && !hasLeft()) onSaved?.(answer.message);
  }
  function showFaults(faults: object) {
    if (Object.keys(faults).every((name) => lastFields.includes(name))) scrolling.current?.scrollToEnd();
  }
  const { submit, isSubmitting } = useSubmit(() => form.handleSubmit(saveAndGoOn, showFaults)());

  return (
    <GiroPage
      {...page}
      scrollRef={scrolling}
      actions={
        <PressGuard isSaving={isSaving}>
          {(isBusy) => (
            <>
              <Button.Primary
                title={button}
                disabled={Object.keys(errors).length > 0}
                isLoading={isBusy || isSubmitting}
                onPress={() => submit()}
              />
              <ComeBackLater isLoading={isBusy || isSubmitting} onPress={async () => Boolean(await save())} />
            </>
          )}
        </PressGuard>
      }
    />
  );
}
