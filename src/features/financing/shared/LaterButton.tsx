/*
 * Draws one centred caption and chooses what wraps it by whether a handler was passed.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

/** Under a form's main button. Without `onPress` it is only words. */
export function LaterButton({ onPress, style }: { onPress?: () => void; style?: StyleProp<ViewStyle> }) {
  const { continueLater } = useTranslation().t.finances.applicantForm;
  // Built before the choice so that both wrappers hold the same caption.
  const words = (
    <TypographyLegacy.Caption color={FontColor.PRIMARY} alignment={FontAlignment.CENTER}>
      {continueLater}
    </TypographyLegacy.Caption>
  );
  // Either wrapper takes `style`, so the caller's spacing holds whether or not the words can be
  // pressed.
  return onPress ? (
    <Touchable onPress={onPress} style={style}>
      {words}
    </Touchable>
  ) : (
    <View style={style}>{words}</View>
  );
}
