import type { ImageProps } from 'expo-image';
import { useId, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { HybridPressable } from '../buttons/HybridPressable';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '../tokens/TablerIcon';
import { FontColor, FontSize, TypographyLegacy } from '../typography/TypographyLegacy';
import { Picture } from '../pictures/Picture';

interface SelectableListItemProps {
  title: string;
  caption?: string;
  renderLeftAdornment: () => ReactElement;
  onPress?: () => void;
  /** For rows that touch each other: square corners, no shadow. */
  fullWidth?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A raised row of a choice list. */
export function SelectableListItemBase({
  title,
  caption,
  renderLeftAdornment,
  onPress,
  fullWidth = false,
  style,
}: SelectableListItemProps) {
  const captionId = useId();
  return (
    <HybridPressable
      aria-label={title}
      accessibilityHint={caption}
      aria-describedby={caption ? captionId : undefined}
      onPress={onPress}
      style={[styles.row, !fullWidth && styles.raised, style]}
    >
      {renderLeftAdornment()}
      <View style={styles.texts}>
        <TypographyLegacy.Paragraph size={FontSize.SM} numberOfLines={caption ? 1 : 2} style={styles.title}>
          {title}
        </TypographyLegacy.Paragraph>
        {!!caption && (
          <TypographyLegacy.CaptionSmall id={captionId} color={FontColor.MEDIUM} numberOfLines={1}>
            {caption}
          </TypographyLegacy.CaptionSmall>
        )}
      </View>
    </HybridPressable>
  );
}

interface BadgeProps {
  /** A light icon on the brand colour. */
  invertColors?: boolean;
  children?: ReactNode;
}

const Badge = ({ invertColors, children }: BadgeProps) => (
  <View style={[styles.badge, invertColors && styles.invertedBadge]}>{children}</View>
);

interface IconAdornmentProps extends Omit<BadgeProps, 'children'> {
  iconName: TablerIconName;
}

export const SelectListItemIconAdornment = ({ iconName, invertColors }: IconAdornmentProps) => (
  <Badge invertColors={invertColors}>
    <TablerIcon name={iconName} size={gridUnits(3)} color={invertColors ? COLORS.SURFACE[200] : COLORS.PRIMARY[500]} />
  </Badge>
);

interface ImageIconAdornmentProps extends Omit<BadgeProps, 'children'> {
  imageAddress: ImageProps['source'];
}

export const SelectListItemImageIconAdornment = ({ imageAddress, invertColors }: ImageIconAdornmentProps) => (
  <Badge invertColors={invertColors}>
    <Picture source={imageAddress} contentFit="contain" style={styles.badgePicture} />
  </Badge>
);

type VariantProps = Pick<SelectableListItemProps, 'title' | 'onPress' | 'style'>;

export const SelectableListItemWithIcon = ({
  iconName,
  invertColors,
  ...others
}: VariantProps & IconAdornmentProps) => (
  <SelectableListItemBase
    {...others}
    renderLeftAdornment={() => <SelectListItemIconAdornment iconName={iconName} invertColors={invertColors} />}
  />
);

export const SelectableListItemWithImageIcon = ({
  imageAddress,
  invertColors,
  ...others
}: VariantProps & ImageIconAdornmentProps) => (
  <SelectableListItemBase
    {...others}
    renderLeftAdornment={() => (
      <SelectListItemImageIconAdornment imageAddress={imageAddress} invertColors={invertColors} />
    )}
  />
);

/** Stands where a row will be. */
export const SelectableListItemWithIconLoading = ({
  fullWidth = false,
  style,
}: Pick<SelectableListItemProps, 'fullWidth' | 'style'>) => (
  <View style={[styles.row, styles.placeholder, !fullWidth && styles.raised, style]}>
    <View style={styles.loadingCircle} />
    <View style={styles.loadingBar} />
  </View>
);

export const SelectableListItem = Object.assign(SelectableListItemBase, {
  WithIcon: SelectableListItemWithIcon,
  WithIconLoading: SelectableListItemWithIconLoading,
});

const styles = StyleSheet.create({
  row: { height: gridUnits(8), paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center' },
  raised: {
    borderRadius: gridUnits(1),
    elevation: 5,
    shadowColor: COLORS.PRIMARY[800],
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
  },
  texts: { flex: 1, marginLeft: 16 },
  title: { color: COLORS.VERY_GRAY },
  badge: {
    width: gridUnits(5),
    height: gridUnits(5),
    borderRadius: gridUnits(2.5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.PRIMARY[100],
  },
  invertedBadge: { backgroundColor: COLORS.PRIMARY[500] },
  badgePicture: { width: gridUnits(3), height: gridUnits(3) },
  placeholder: { backgroundColor: COLORS.SURFACE[100] },
  loadingCircle: {
    width: gridUnits(4),
    height: gridUnits(4),
    borderRadius: gridUnits(2),
    backgroundColor: COLORS.SURFACE[500],
  },
  loadingBar: {
    flex: 1,
    height: gridUnits(3),
    marginLeft: 16,
    marginRight: 40,
    borderRadius: 8,
    backgroundColor: COLORS.SURFACE[500],
  },
});
