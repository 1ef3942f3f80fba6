import { useState } from 'react';
import { Button } from '@/components/buttons/Button';
import { FormScreen } from '@/components/screens/FormScreen';
import { TextField } from '@/components/textFields/TextField';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

const CVV_LENGTH = 3;

export function EnterCVV({ onPress }: { onPress: (value: string) => void }) {
  const texts = useTranslation().t.chargeScreen;
  const [value, setValue] = useState('');
  return (
    <FormScreen
      actions={
        <Button.Primary
          title={texts.validateCVV}
          disabled={value.length !== CVV_LENGTH}
          onPress={() => onPress(value)}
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
