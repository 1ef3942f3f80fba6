import { View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon, type TablerIconName, type TablerIconProps } from '../tokens/TablerIcon';
import { HybridPressable, type HybridPressableProps } from './HybridPressable';
import { usePressed } from './usePressed';

interface IconButtonProps extends Omit<HybridPressableProps, 'children' | 'disabled'> {
  iconName: TablerIconName;
  /** What a screen reader says; not shown. */
  title?: string;
  disabled?: boolean;
  small?: boolean;
  /** Laid over the icon's own. */
  propTablerIcon?: Partial<TablerIconProps>;
  /** A box around the icon. */
  tablerIconViewContainer?: StyleProp<ViewStyle>;
}

const round = (small = false): ViewStyle => ({
  width: gridUnits(small ? 4.5 : 6),
  height: gridUnits(small ? 4.5 : 6),
  borderRadius: gridUnits(3),
  alignItems: 'center',
  justifyContent: 'center',
});

interface GlyphProps extends Pick<IconButtonProps, 'iconName' | 'propTablerIcon' | 'tablerIconViewContainer'> {
  color: string;
  size?: number;
}

function Glyph({ iconName, propTablerIcon, tablerIconViewContainer, color, size = gridUnits(2.5) }: GlyphProps) {
  const icon = <TablerIcon name={iconName} size={size} color={color} {...propTablerIcon} />;
  return tablerIconViewContainer ? <View style={tablerIconViewContainer}>{icon}</View> : icon;
}

function Primary({
  iconName,
  title,
  small,
  style,
  propTablerIcon,
  tablerIconViewContainer,
  ...others
}: IconButtonProps) {
  return (
    <HybridPressable
      aria-label={title}
      focusColor={COLORS.PRIMARY[300]}
      {...others}
      style={[round(small), { backgroundColor: COLORS.PRIMARY[others.disabled ? 200 : 500] }, style]}
    >
      <Glyph {...{ iconName, propTablerIcon, tablerIconViewContainer }} color={COLORS.SURFACE[100]} />
    </HybridPressable>
  );
}

interface QuietProps extends IconButtonProps {
  iconSize?: number;
}

/** The two buttons whose icon darkens while it is pressed. */
function Quiet({ iconName, title, propTablerIcon, tablerIconViewContainer, iconSize, ...others }: QuietProps) {
  const { isPressed, handlers } = usePressed(others);
  return (
    <HybridPressable aria-label={title} {...others} {...handlers}>
      <Glyph
        {...{ iconName, propTablerIcon, tablerIconViewContainer }}
        size={iconSize}
        color={COLORS.PRIMARY[isPressed || others.disabled ? 600 : 500]}
      />
    </HybridPressable>
  );
}

const Secondary = ({ small, style, ...others }: IconButtonProps) => (
  <Quiet
    focusColor={COLORS.PRIMARY[200]}
    {...others}
    style={[style, round(small), { backgroundColor: COLORS.PRIMARY[100] }]}
  />
);

const Tertiary = ({ small, style, ...others }: QuietProps) => (
  <Quiet
    focusColor={COLORS.SURFACE[100]}
    {...others}
    style={[round(small), { backgroundColor: COLORS.SURFACE[100] }, style]}
  />
);

function Bare() {
  console.warn('You must use The button specification');
  return <View />;
}

export const IconButton = Object.assign(Bare, { Primary, Secondary, Tertiary });
