import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';

interface AvatarProps {
  name?: string;
  /** Points; 36 by default. */
  size?: number;
  styleContainer?: StyleProp<ViewStyle>;
}

/** Stands in for a missing logo: the first two letters of a name. */
export function Avatar({ name, size, styleContainer }: AvatarProps) {
  const side = size || gridUnits(4.5);
  return (
    <View testID="avatar-container" aria-hidden style={[styles.circle, { width: side, height: side }, styleContainer]}>
      <TypographyLegacy.CaptionSemiBold color={FontColor.PRIMARY600}>
        {(name ?? '').slice(0, 2).toUpperCase()}
      </TypographyLegacy.CaptionSemiBold>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    borderRadius: gridUnits(4),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.PRIMARY[200],
  },
});
