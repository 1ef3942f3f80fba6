import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { countdownRing } from '@/assets/billers/animations';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { BarcodeCamera } from '@/platform/barcodeCamera';
import { useAnimationComponent, useSafeArea } from '@/ports/accessors';
import { useAfter } from '@/state/hooks/useAfter';
import { useTranslation } from '@/texts/TranslationProvider';
import { ScanCardMaskHorizontal } from './ScanCardMaskHorizontal';

const SECONDS = 12;

function ScanningLine() {
  const travel = useWindowDimensions().height * (0.62 - 0.38);
  const position = useSharedValue(0);
  useEffect(() => position.set(withRepeat(withTiming(1, { duration: 1000 }), -1, true)), [position]);
  const moving = useAnimatedStyle(() => ({ transform: [{ translateY: position.get() * travel }] }));
  return <Animated.View pointerEvents="none" style={[styles.line, moving]} />;
}

interface ScanCameraProps {
  onRead: (code: string) => void;
  onTimeOut: () => void;
  onRefused: () => void;
  onClose: () => void;
}

/** One opening of the camera. It ends once, however often the camera reports. */
export function ScanCamera({ onRead, onTimeOut, onRefused, onClose }: ScanCameraProps) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  const { Animation } = useAnimationComponent();
  const [ring] = useState(() => countdownRing(SECONDS, COLORS.SURFACE[600]));
  const hasEnded = useRef(false);

  function end(tell?: () => void) {
    if (hasEnded.current) return;
    hasEnded.current = true;
    onClose();
    tell?.();
  }
  useAfter(SECONDS * 1000, () => end(onTimeOut));

  return (
    <View style={styles.view}>
      <BarcodeCamera
        onRead={({ data }) => end(() => onRead(data))}
        onRefused={() => end(onRefused)}
        style={StyleSheet.absoluteFill}
      />
      <ScanCardMaskHorizontal />
      <ScanningLine />
      <View style={[styles.bar, { paddingTop: top }]}>
        <Animation source={ring} loop={false} style={styles.ring} />
        <TypographyLegacy.CaptionSemiBold
          role="heading"
          color={FontColor.WHITE}
          alignment={FontAlignment.CENTER}
          style={styles.title}
        >
          {t.scanBarcode.scanBarcode}
        </TypographyLegacy.CaptionSemiBold>
        <HeaderButton icon="x" label={t.common.close} color={COLORS.SURFACE[100]} onPress={() => end()} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: COLORS.SURFACE[900] },
  line: {
    position: 'absolute',
    top: '38%',
    left: '18%',
    width: '64%',
    height: 2,
    borderRadius: 1,
    backgroundColor: COLORS.SURFACE[100],
  },
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: gridUnits(3), backgroundColor: COLORS.SURFACE[900] },
  ring: { width: 30, height: 30 },
  title: { flex: 1 },
});
