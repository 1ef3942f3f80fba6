import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { BottomActionProps } from '@/ports/components';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { useKeyboardAppearance } from '../textFields/useKeyboardAppearance';
import { Elevations } from '../tokens/elevations';
import { FontSize } from '../typography/TypographyLegacy';

/** Offers to type an address while the keyboard is up. */
export function BottomActionAnimated({
  onPress,
  show,
  translationToShow,
  translationToHide,
  squared,
}: BottomActionProps) {
  const { t } = useTranslation();
  const { isKeyboardInView } = useKeyboardAppearance();
  const isShown = isKeyboardInView && show;

  const offset = useSharedValue(translationToHide);
  useEffect(() => {
    offset.set(withTiming(isShown ? translationToShow : translationToHide));
  }, [isShown, translationToShow, translationToHide, offset]);
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <Animated.View style={[{ opacity: isShown ? 1 : 0 }, place]}>
      <Button.Tertiary
        title={t.yourShopMap.itDoesNotAppearIntroduceManually}
        squared={squared}
        typographyProps={{ size: FontSize.SM }}
        onPress={onPress}
        style={Elevations.level2}
      />
    </Animated.View>
  );
}
