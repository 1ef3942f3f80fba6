import { View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';
import { BottomBar } from '../shared/FormStep';
import { ConsultTerms } from '../shared/legalLines';
import { stylesTextLink, TextLink } from '../shared/TextLink';

interface FooterPropagaProps {
  onPressPrimary: () => void;
  onPressMoreInformation: () => void;
  /** The address of the terms. */
  TermsAndConditions?: string;
}

export function FooterPropaga({ onPressPrimary, onPressMoreInformation, TermsAndConditions }: FooterPropagaProps) {
  const { propaga, home } = useTranslation().t.finances;
  return (
    <BottomBar>
      <Button.Primary title={propaga.Home.button} onPress={onPressPrimary} />
      <TypographyLegacy.CaptionSmall color={FontColor.SURFACE700} alignment={FontAlignment.CENTER}>
        {home.requirementsAdvice}
      </TypographyLegacy.CaptionSmall>
      <View style={stylesTextLink.line}>
        <TextLink onPress={onPressMoreInformation}>{propaga.Home.moreInformation}</TextLink>
        {TermsAndConditions ? (
          <>
            <TypographyLegacy.CaptionSmall aria-hidden>{'  |  '}</TypographyLegacy.CaptionSmall>
            <ConsultTerms url={TermsAndConditions} />
          </>
        ) : null}
      </View>
    </BottomBar>
  );
}
