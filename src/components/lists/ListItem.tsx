import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { chevronRightPrimaryPNG } from '@/assets/illustrations/illustrations';
import { HybridPressable } from '../buttons/HybridPressable';
import { COLORS } from '../tokens/colors';
import { getPixelsHeight, getPixelsWidth } from '../tokens/pixels';
import { Avatar } from './Avatar';
import { Picture } from '../pictures/Picture';

interface ListItemProps {
  textContent: ReactElement;
  /** The address of the leading picture. */
  image?: string;
  /** The name whose letters stand in for a missing picture. */
  imageFallbackText?: string;
  /** With it the row is a button and ends with a chevron. */
  onPress?: () => void;
}

export function ListItem({ textContent, image, imageFallbackText, onPress }: ListItemProps) {
  const Row = onPress ? HybridPressable : View;
  return (
    <Row onPress={onPress} style={styles.row}>
      <View style={styles.content}>
        {image ? (
          <Picture source={image} contentFit="contain" style={styles.picture} />
        ) : (
          <Avatar name={imageFallbackText} size={getPixelsWidth(32)} styleContainer={styles.avatar} />
        )}
        <View style={styles.text}>{textContent}</View>
      </View>
      {onPress && <Picture source={chevronRightPrimaryPNG} style={styles.chevron} />}
    </Row>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: getPixelsHeight(1),
    borderBottomColor: COLORS.SURFACE[400],
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: getPixelsHeight(12) },
  picture: { width: getPixelsWidth(36), height: getPixelsHeight(36), marginRight: getPixelsWidth(16) },
  avatar: { marginRight: getPixelsWidth(16) },
  chevron: { width: getPixelsWidth(28), height: getPixelsWidth(28) },
});
