import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { productAlt3DPng } from '@/assets/illustrations/illustrations';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';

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
    <Picture
      {...{ image, hasRefetched, onErrorImage }}
      onError={() => setHasErrors?.(true)}
      style={[styles.picture, imageStyle as ImageProps['style']]}
    />
  );
  return (
    <View style={[styles.card, cardStyle]}>
      {!image && !defaultImage ? null : zoom ? (
        <TouchableOpacity role="button" aria-label={label ?? t.common.see} onPress={onPress} style={styles.frame}>
          {picture}
        </TouchableOpacity>
      ) : (
        picture
      )}
    </View>
  );
}

interface PictureProps extends Pick<CarouselImageCardProps, 'image' | 'hasRefetched' | 'onErrorImage'> {
  contentFit?: ImageProps['contentFit'];
  onError?: () => void;
  style: ImageProps['style'];
}

/** A picture from an address, or what stands in for one that is blank or cannot be loaded. */
export function Picture({
  image,
  hasRefetched,
  onErrorImage = productAlt3DPng,
  contentFit = 'cover',
  onError,
  style,
}: PictureProps) {
  const [failure, setFailure] = useState<Pick<PictureProps, 'image' | 'hasRefetched'>>();
  if (failure && !(failure.image === image && Object.is(failure.hasRefetched, hasRefetched))) setFailure(undefined);
  return !image?.trim() || failure ? (
    <Image source={onErrorImage} contentFit="contain" style={style} />
  ) : (
    <Image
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
