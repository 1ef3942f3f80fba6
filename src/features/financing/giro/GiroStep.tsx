import type { FieldValues, Path } from 'react-hook-form';
import { Button } from '@/components/buttons/Button';
import { useKeyboard } from '@/ports/accessors';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useTranslation } from '@/texts/TranslationProvider';
import { useFaults, type AnyForm } from '../shared/formHooks';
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
  lastFields?: Path<Values>[];
}

/** A form of the application with its two ways on, each of which saves first. */
export function GiroStep<Values extends FieldValues>({
  form,
  isSaving,
  save,
  onSaved,
  lastFields,
  ...page
}: GiroStepProps<Values>) {
  const { button } = useTranslation().t.finances.applicantForm;
  const { hasFault, hasFaultAtEnd } = useFaults(form, lastFields);
  const { keyboard } = useKeyboard();
  const { hasLeft } = useLeaving();

  async function saveAndGoOn() {
    keyboard.dismiss();
    const answer = await save();
    if (answer && !hasLeft()) onSaved?.(answer.message);
  }
  const { submit, isSubmitting } = useSubmit(() => form.handleSubmit(saveAndGoOn)());

  return (
    <GiroPage
      {...page}
      hasFaultAtEnd={hasFaultAtEnd}
      actions={
        <PressGuard isSaving={isSaving}>
          {(isBusy) => (
            <>
              <Button.Primary
                title={button}
                disabled={hasFault}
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
