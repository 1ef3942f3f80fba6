/*
 * Holds the layouts that the scan pages share: the page with its texts and button, the oval window
 * for a face and the framed window for a document. Both windows are a coloured shape with a
 * slightly smaller clipping view inside, so the rim is what remains visible of the outer one. The
 * oval is a stretched circle, and the picture within is squeezed to make up for it.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';

interface ScanPageProps {
  title: string;
  subTitle: string;
  button: string;
  /**
   * Shows the button as loading while a photo is being taken.
   */
  isCapturing?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The handler is wrapped so that it is called without the press event, which a capture function
 * passed in directly would otherwise receive.
 */
export const ScanPage = ({ title, subTitle, button, isCapturing, onPress, children }: ScanPageProps) => (
  <SafeAreaScreen withoutBottomOffset={false} backgroundColor={COLORS.PRIMARY[700]} style={styles.page}>
    <TypographyLegacy.H1 role="heading" color={FontColor.LIGHT} alignment={FontAlignment.CENTER}>
      {title}
    </TypographyLegacy.H1>
    <TypographyLegacy.H4 color={FontColor.LIGHT} alignment={FontAlignment.CENTER}>
      {subTitle}
    </TypographyLegacy.H4>
    {children}
    <Button.Primary title={button} isLoading={isCapturing} onPress={() => onPress()} />
  </SafeAreaScreen>
);

/**
 * An invalid rim has the colour of the page and so cannot be seen.
 */
const rim = (isValid: boolean) => ({ backgroundColor: isValid ? COLORS.SECONDARY_GREEN[500] : COLORS.PRIMARY[700] });

const CIRCLE = 200;
/**
 * Makes the circle of 200 an oval 320 high.
 */
const STRETCH = 1.6;

/** The oval window of the selfie, whose rim turns green while the face fits. On a low screen it shrinks as a whole. */
export function CameraFaceLayout({ isValid, children }: { isValid: boolean; children: ReactNode }) {
  // Starts at the full height of the oval, so the first drawing, before any layout is known, is
  // not shrunk.
  const [room, setRoom] = useState(CIRCLE * STRETCH);
  // A room 240 high gives 240 / 320 = 0.75, so the oval becomes 150 wide and 240 high. A higher
  // room never enlarges it.
  const scale = Math.min(1, room / (CIRCLE * STRETCH));
  // The bottom padding lifts the oval only where there is height to spare: 100 in a room of 500,
  // 30 in one of 350, and nothing from 320 down.
  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      style={[styles.room, { paddingBottom: Math.min(room * 0.2, Math.max(0, room - CIRCLE * STRETCH)) }]}
    >
      <View style={[styles.circle, rim(isValid), { transform: [{ scale }, { scaleY: STRETCH }] }]}>
        <View style={[styles.circle, styles.ovalWindow]}>{children}</View>
      </View>
    </View>
  );
}

/**
 * The top offset centres a picture about 267 high on the circle of 200. Squeezing by 0.6 against
 * the stretch of 1.6 gives 0.96, so a face keeps nearly its true shape. The enlargement by 1.3
 * then makes the picture 208 high before the stretch, enough to cover the window.
 */
export const stylesInOval = StyleSheet.create({
  /** Of three by four, pressed together as much as the oval is stretched. */
  picture: {
    position: 'absolute',
    top: -CIRCLE / 6,
    width: CIRCLE,
    height: (CIRCLE * 4) / 3,
    transform: [{ scaleY: 0.6 }, { scale: 1.3 }],
  },
});

interface CameraCardLayoutProps {
  isValid: boolean;
  /**
   * Gives the window 75% of both width and height instead of 60% by 65%.
   */
  isInvoice?: boolean;
  children: ReactNode;
}

/** The window in which a document is photographed. */
export const CameraCardLayout = ({ isValid, isInvoice, children }: CameraCardLayoutProps) => (
  <View style={styles.room}>
    <View style={[styles.frame, isInvoice && styles.invoice, rim(isValid)]}>
      <View style={styles.cardWindow}>{children}</View>
    </View>
  </View>
);

/** A photo over the camera that took it. */
export const CardPhoto = ({ uri, label }: { uri: string; label: string }) => (
  <Picture label={label} source={uri} contentFit="contain" style={styles.photo} />
);

/**
 * The oval window is scaled to 0.96, which leaves a rim of 4 units at each side of the 200 wide
 * circle; the card window leaves its rim through 97% and 98%. Hidden overflow clips the camera to
 * the rounded shape. The photo has the page's colour behind it, so the running camera does not
 * show where the photo leaves a gap.
 */
const styles = StyleSheet.create({
  page: { gap: gridUnits(1), padding: gridUnits(2) },
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  circle: { width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2 },
  ovalWindow: { overflow: 'hidden', transform: [{ scale: 0.96 }, { scaleY: 1.01 }] },
  frame: { width: '60%', height: '65%', alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
  invoice: { width: '75%', height: '75%' },
  cardWindow: { width: '97%', height: '98%', overflow: 'hidden', borderRadius: 12 },
  photo: { position: 'absolute', inset: 0, backgroundColor: COLORS.PRIMARY[700], transform: [{ scale: 1.15 }] },
});
