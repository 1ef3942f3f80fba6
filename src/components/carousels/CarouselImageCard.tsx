import type { ImageProps } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { productAlt3DPng } from '@/assets/illustrations/illustrations';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { Picture } from '../pictures/Picture';
import { Touchable } from '../buttons/Touchable';

export interface CarouselImageCardProps {
  /** Its address. */
  image?: string;
  cardStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /** The card can be pressed. */
  zoom?: boolean;
  onPress?: () => void;
  /** What a screen reader calls a card that can be pressed. */
  label?: string;
  /** Each new value lets a picture that failed be loaded again. */
  hasRefetched?: unknown;
  setHasErrors?: (hasErrors: boolean) => void;
  /** Stands in for a picture that is missing or failed. */
  onErrorImage?: ImageProps['source'];
  /** Without an address the card shows `onErrorImage` rather than a plain colour. */
  defaultImage?: boolean;
}

/** A wide picture with round corners. */
export function CarouselImageCard({
  image,
  cardStyle,
  imageStyle,
  zoom = false,
  onPress,
  label,
  hasRefetched,
  setHasErrors,
  onErrorImage,
  defaultImage = false,
}: CarouselImageCardProps) {
  const { t } = useTranslation();
  const picture = (
    <CardPicture
      {...{ image, hasRefetched, onErrorImage }}
      onError={() => setHasErrors?.(true)}
      style={[styles.picture, imageStyle as ImageProps['style']]}
    />
  );
  return (
    <View style={[styles.card, cardStyle]}>
      {!image && !defaultImage ? null : zoom ? (
        <Touchable aria-label={label ?? t.common.see} onPress={onPress} style={styles.frame}>
          {picture}
        </Touchable>
      ) : (
        picture
      )}
    </View>
  );
}

interface CardPictureProps extends Pick<CarouselImageCardProps, 'image' | 'hasRefetched' | 'onErrorImage'> {
  contentFit?: ImageProps['contentFit'];
  onError?: () => void;
  style: ImageProps['style'];
}

/** A picture from an address, or what stands in for one that is blank or cannot be loaded. */
export function CardPicture({
  image,
  hasRefetched,
  onErrorImage = productAlt3DPng,
  contentFit = 'cover',
  onError,
  style,
}: CardPictureProps) {
  const [failure, setFailure] = useState<Pick<CardPictureProps, 'image' | 'hasRefetched'>>();
  if (failure && !(failure.image === image && Object.is(failure.hasRefetched, hasRefetched))) setFailure(undefined);
  return !image?.trim() || failure ? (
    <Picture source={onErrorImage} contentFit="contain" style={style} />
  ) : (
    <Picture
      testID="image"
      source={image}
      contentFit={contentFit}
      cachePolicy="memory-disk"
      onError={() => {
        setFailure({ image, hasRefetched });
        onError?.();
      }}
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: 41 / 18, borderRadius: 12, backgroundColor: COLORS.PRIMARY[500] },
  frame: { flex: 1 },
  picture: { flex: 1, borderRadius: 12 },
});
