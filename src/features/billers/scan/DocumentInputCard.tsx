import type { ImageProps } from 'expo-image';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { gridUnits } from '@/components/tokens/gridUnits';

interface DocumentInputCardProps extends ViewProps {
  onPress: () => void;
  source: ImageProps['source'];
  /** What a screen reader calls the card. */
  label: string;
  imageStyle?: ImageProps['style'];
  disabled?: boolean;
}

/** A picture to press. Of `style` only the size counts. */
export function DocumentInputCard({
  onPress,
  source,
  label,
  style,
  imageStyle,
  disabled = false,
  children,
  ...others
}: DocumentInputCardProps) {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return (
    <View {...others} style={styles.outer}>
      <Touchable aria-label={label} disabled={disabled} onPress={onPress} style={[styles.card, { width, height }]}>
        <Picture source={source} style={imageStyle ?? { width, height }} />
      </Touchable>
      <View style={styles.edge}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  outer: { alignItems: 'center', justifyContent: 'center', marginBottom: gridUnits(3) },
  card: { borderRadius: gridUnits(1), overflow: 'hidden' },
  edge: { position: 'absolute', bottom: 0 },
});
