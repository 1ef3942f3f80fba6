/*
 * Provides the grounds, cards and modal that the address screens are built from. The simple frames
 * pass their props on to one view and put the caller's style last, so that it overrides their own.
 * `CardV2` has two shapes, with and without a picture on its edge, and all of them share the
 * measure `MARGIN`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { Scrim } from '@/components/modals/Scrim';
import { LEAVING, useIsDrawn } from '@/components/modals/useIsDrawn';
import { Picture, type PictureProps } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { getPixelsWidth } from '@/components/tokens/pixels';

export const MARGIN = getPixelsWidth(16);

export const DarkBlueBackgroundTemplate = ({ style, ...others }: ViewProps) => (
  <View {...others} style={[styles.ground, style]} />
);

/** A white panel that fills what is left of the screen. It cannot be dragged. */
export const PseudoBottomSheet = ({ style, ...others }: ViewProps) => (
  <View {...others} style={[styles.sheet, style]} />
);

interface CardV2Props extends Omit<ViewProps, 'style'> {
  /** Stands on the card's top edge, half above it. */
  embeddedImageSource?: PictureProps['source'];
  embeddedImageDimensions?: { width: number; height: number };
  rootStyle?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
}

export function CardV2({
  children,
  embeddedImageSource,
  embeddedImageDimensions,
  rootStyle,
  cardStyle,
  ...others
}: CardV2Props) {
  // The picture needs its dimensions too; with either missing this is a plain card. There is then
  // no outer view, so `rootStyle` is not applied.
  if (!embeddedImageSource || !embeddedImageDimensions) {
    return (
      <View {...others} style={[styles.card, cardStyle]}>
        {children}
      </View>
    );
  }
  // With a height of 140 this is 70: the root's padding puts the card's edge at 70, the middle of
  // a picture that starts at 0. The card's own padding of 70 plus `MARGIN` keeps its content clear
  // of the lower half.
  const half = embeddedImageDimensions.height / 2;
  return (
    <View {...others} style={[{ paddingTop: half }, rootStyle]}>
      <View style={[styles.card, { paddingTop: half + MARGIN }, cardStyle]}>{children}</View>
      <Picture source={embeddedImageSource} contentFit="contain" style={[styles.picture, embeddedImageDimensions]} />
    </View>
  );
}

interface ModalV2Props {
  visible: boolean;
  /** What a screen reader calls it. */
  label: string;
  children: ReactNode;
}

/**
 * `useIsDrawn` decides on mounting, while `visible` is handed on by itself, so the scrim can learn
 * that it is to go while it is still mounted.
 */
export const ModalV2 = ({ visible, ...others }: ModalV2Props) =>
  useIsDrawn(visible) ? <Scrim {...others} isVisible={visible} duration={LEAVING} style={styles.scrim} /> : null;

const styles = StyleSheet.create({
  ground: { flex: 1, padding: MARGIN, backgroundColor: COLORS.PRIMARY[600] },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: MARGIN,
    borderTopRightRadius: MARGIN,
    backgroundColor: COLORS.SURFACE[100],
  },
  card: { width: '100%', padding: MARGIN, borderRadius: 16, backgroundColor: COLORS.SURFACE[100] },
  picture: { position: 'absolute', top: 0, alignSelf: 'center' },
  scrim: { justifyContent: 'center', padding: MARGIN, backgroundColor: COLORS.TRANSPARENT_BACKGROUND[2] },
});
