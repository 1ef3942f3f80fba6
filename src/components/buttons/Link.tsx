import { type GestureResponderEvent } from 'react-native';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy, type TypographyLegacyProps } from '../typography/TypographyLegacy';
import { Touchable, type TouchableProps } from './Touchable';

interface LinkProps extends TouchableProps {
  alignment?: TypographyLegacyProps['alignment'];
  /** The smaller of the two sizes. */
  captionBold?: boolean;
  /** Takes no touches. */
  isLoading?: boolean;
}

export function Link({
  alignment = FontAlignment.LEFT,
  captionBold = false,
  isLoading = false,
  children,
  ...others
}: LinkProps) {
  const Text = captionBold ? TypographyLegacy.CaptionSemiBold : TypographyLegacy.Headline;
  // Only a link with an address answers to Enter by itself.
  const keyboard = {
    onKeyDownCapture(event: GestureResponderEvent & { key?: string; repeat?: boolean }) {
      if (event.key === 'Enter' && !event.repeat && !isLoading) others.onPress?.(event);
    },
  };
  return (
    <Touchable role="link" hitSlop={gridUnits(1.5)} {...keyboard} {...others} disabled={isLoading}>
      <Text alignment={alignment} color={FontColor.PRIMARY}>
        {children}
      </Text>
    </Touchable>
  );
}
