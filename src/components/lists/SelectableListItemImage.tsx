import type { ImageProps } from 'expo-image';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { getPixelsHeight, getPixelsWidth } from '../tokens/pixels';
import { TablerIcon, type TablerIconName } from '../tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { Avatar } from './Avatar';
import { Picture } from '../pictures/Picture';

interface SelectableListItemImageProps {
  title: string;
  description?: string;
  /** The address of the leading picture. Without any picture the title's letters stand there. */
  source?: string;
  defaultImage?: ImageProps['source'];
  iconName?: TablerIconName;
  iconImage?: ImageProps['source'];
  onPress?: () => void;
  /** For a row that folds something open. */
  isExpanded?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function SelectableListItemImage({
  title,
  description,
  source,
  defaultImage,
  iconName,
  iconImage,
  onPress,
  isExpanded,
  style,
}: SelectableListItemImageProps) {
  const picture = source || defaultImage;
  return (
    <Pressable
      role={onPress && 'button'}
      aria-expanded={isExpanded}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <View style={styles.leading}>
        {picture ? <Picture source={picture} contentFit="contain" style={styles.picture} /> : <Avatar name={title} />}
      </View>
      <View style={styles.texts}>
        <TypographyLegacy.Paragraph>{title}</TypographyLegacy.Paragraph>
        {!!description && (
          <TypographyLegacy.Caption color={FontColor.GREY} style={styles.description}>
            {description}
          </TypographyLegacy.Caption>
        )}
      </View>
      {iconName && <TablerIcon name={iconName} size={gridUnits(4)} color={COLORS.PRIMARY[500]} />}
      {!!iconImage && <Picture source={iconImage} contentFit="contain" style={styles.trailing} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: getPixelsHeight(12),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.SURFACE[400],
  },
  leading: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
  texts: { flex: 1, marginLeft: getPixelsWidth(16) },
  description: { marginTop: gridUnits(-0.5) },
  trailing: { width: gridUnits(4), height: gridUnits(4) },
});
