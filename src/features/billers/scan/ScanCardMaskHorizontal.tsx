import type { ImageProps } from 'expo-image';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';

const BANDS: ViewStyle[] = [
  { top: 0, left: 0, right: 0, height: '35%' },
  { bottom: 0, left: 0, right: 0, height: '35%' },
  { top: '35%', bottom: '35%', left: 0, width: '8%' },
  { top: '35%', bottom: '35%', right: 0, width: '8%' },
];
const CORNERS: ViewStyle[] = [
  { top: 0, left: 0, borderTopWidth: 5, borderLeftWidth: 5 },
  { top: 0, right: 0, borderTopWidth: 5, borderRightWidth: 5 },
  { bottom: 0, left: 0, borderBottomWidth: 5, borderLeftWidth: 5 },
  { bottom: 0, right: 0, borderBottomWidth: 5, borderRightWidth: 5 },
];

/** Darkens the camera's picture around the window in which the code belongs. */
export const ScanCardMaskHorizontal = ({ image }: { image?: ImageProps['source'] }) => (
  <View pointerEvents="none" style={StyleSheet.absoluteFill}>
    {BANDS.map((band, index) => (
      <View key={index} style={[styles.band, band]} />
    ))}
    <View style={styles.window}>
      {!!image && <Picture source={image} style={StyleSheet.absoluteFill} />}
      {CORNERS.map((corner, index) => (
        <View key={index} style={[styles.corner, corner]} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  band: { position: 'absolute', backgroundColor: COLORS.TRANSPARENT_BACKGROUND[1] },
  window: { position: 'absolute', top: '35%', bottom: '35%', left: '8%', right: '8%' },
  corner: { position: 'absolute', width: 60, height: 60, borderColor: COLORS.SURFACE[100] },
});
