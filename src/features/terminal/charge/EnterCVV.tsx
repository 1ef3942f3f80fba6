import { Button } from '@/components/buttons/Button';
import { FormScreen } from '@/components/screens/FormScreen';
import { TextField } from '@/components/textFields/TextField';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useClock } from '@/ports/accessors';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useTranslation } from '@/texts/TranslationProvider';

const isWhole = (code: string) => code.length === 3;

/** Milliseconds. The kit takes the code at once, but the view stays until the reader's next word. */
const SHORTEST_WAIT = 2000;

export function EnterCVV({ onPress }: { onPress: (value: string) => Promise<unknown> }) {
  const texts = useTranslation().t.chargeScreen;
  const [value, setValue, newest] = useFreshState('');
  const { clock } = useClock();
  const { submit, isSubmitting } = useSubmit((code: string) =>
    Promise.all([onPress(code), clock.sleep(SHORTEST_WAIT)]),
  );
  return (
    <FormScreen
      actions={
        <Button.Primary
          title={texts.validateCVV}
          disabled={!isWhole(value)}
          isLoading={isSubmitting}
          onPress={() => isWhole(newest()) && submit(newest())}
        />
      }
    >
      <TypographyLegacy.H2 role="heading" alignment={FontAlignment.CENTER}>
        {texts.enterYourCVV}
      </TypographyLegacy.H2>
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
        {texts.askClientToEnterCVV('American Express')}
      </TypographyLegacy.Paragraph>
      <TextField.CVV onChangeText={setValue} />
    </FormScreen>
  );
}
