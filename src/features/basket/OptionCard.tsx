import type { ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';

interface OptionCardProps {
  title?: string;
  /** In place of the title. */
  children?: ReactNode;
  description?: ReactNode;
  disabled?: boolean;
  imageSourceProp?: ImageProps['source'];
  styleImageSourceProp?: ImageProps['style'];
  styleImageContainer?: StyleProp<ViewStyle>;
  onImagePress?: () => void;
  /** What a screen reader says of a picture that can be pressed. */
  imageLabel?: string;
}

/** What a `CheckBlockButton` holds: two lines and a picture. */
export function OptionCard({
  title,
  children,
  description,
  disabled = false,
  imageSourceProp,
  styleImageSourceProp,
  styleImageContainer,
  onImagePress,
  imageLabel,
}: OptionCardProps) {
  const picture = (
    <Picture source={imageSourceProp} contentFit="contain" style={[styles.picture, styleImageSourceProp]} />
  );
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        {children ?? (
          <TypographyLegacy.CaptionSemiBold color={disabled ? FontColor.SURFACE600 : FontColor.DARK}>
            {title}
          </TypographyLegacy.CaptionSemiBold>
        )}
        {typeof description === 'string' ? (
          <TypographyLegacy.Caption color={FontColor.MEDIUM}>{description}</TypographyLegacy.Caption>
        ) : (
          description
        )}
      </View>
      {!!imageSourceProp && (
        // It takes the touch also where it does nothing: the option around it is not chosen by it.
        <Pressable
          {...(onImagePress ? { role: 'button', 'aria-label': imageLabel } : { accessible: false, tabIndex: -1 })}
          onPress={() => onImagePress?.()}
          style={styleImageContainer}
        >
          {picture}
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1) },
  words: { flex: 1 },
  picture: { width: gridUnits(5), height: gridUnits(5) },
});
