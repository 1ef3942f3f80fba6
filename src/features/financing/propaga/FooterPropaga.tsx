import { useWindowDimensions, View } from 'react-native';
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

/** Points: in this print both links share a line on a phone of that width. */
const PRINT = 11;
const USUAL_WIDTH = 360;

export function FooterPropaga({ onPressPrimary, onPressMoreInformation, TermsAndConditions }: FooterPropagaProps) {
  const { propaga, home } = useTranslation().t.finances;
  const isOneLine = useWindowDimensions().width >= USUAL_WIDTH;
  return (
    <BottomBar>
      <Button.Primary title={propaga.Home.button} onPress={onPressPrimary} />
      <TypographyLegacy.CaptionSmall color={FontColor.SURFACE700} alignment={FontAlignment.CENTER}>
        {home.requirementsAdvice}
      </TypographyLegacy.CaptionSmall>
      <View style={stylesTextLink.line}>
        <TextLink size={PRINT} onPress={onPressMoreInformation}>
          {propaga.Home.moreInformation}
        </TextLink>
        {TermsAndConditions ? (
          <>
            {isOneLine && (
              <TypographyLegacy size={PRINT} aria-hidden>
                {'  |  '}
              </TypographyLegacy>
            )}
            <ConsultTerms size={PRINT} url={TermsAndConditions} />
          </>
        ) : null}
      </View>
    </BottomBar>
  );
}
