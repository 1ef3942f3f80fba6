/*
 * Gives the pages of this flow their common frame: a FormStep with a primary button and a later
 * button below it. The page decides through isComplete whether the primary button can be pressed,
 * and through onContinue what a press does.
 */
import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useKeyboard } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { FormStep, type FormStepProps } from '../shared/FormStep';
import { LaterButton } from '../shared/LaterButton';

interface MrPrestaStepProps extends Pick<FormStepProps, 'title' | 'children' | 'hasFaultAtEnd'> {
  /** Default: the first step. */
  stepper?: FormStepProps['stepper'];
  isComplete: boolean;
  /**
   * The result is dropped, so an asynchronous submit handler fits as well; a page that wants to
   * show its failure must do so itself.
   */
  onContinue?: () => unknown;
  button?: Pick<ButtonProps, 'title' | 'icon'>;
}

/**
 * The page's button may replace the title and add an icon. It is spread before disabled and
 * onPress, so those two stay with this component.
 */
export function MrPrestaStep({ stepper, isComplete, onContinue, button, ...page }: MrPrestaStepProps) {
  const texts = useTranslation().t.finances.applicantForm;
  const { keyboard } = useKeyboard();
  return (
    <FormStep
      {...page}
      stepper={stepper ?? { index: 0, label: texts.creditRequest }}
      actions={
        <>
          <Button.Primary
            title={texts.button}
            {...button}
            disabled={!isComplete}
            onPress={() => {
              keyboard.dismiss();
              onContinue?.();
            }}
          />
          <LaterButton style={styles.later} />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ later: { marginTop: gridUnits(0.5) } });
