import { Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import glyphs from '@/assets/icons/glyphs.json';
import { COLORS } from './colors';
import { gridUnits } from './gridUnits';
import { Touchable } from '../buttons/Touchable';

export const ICON_FONT = 'tabler-icons';

/** To use another icon, add its name to `assets/icons/names.txt` and run `npm run icons`. */
export type TablerIconName = keyof typeof glyphs;

export interface TablerIconProps extends Omit<TextProps, 'style' | 'children' | 'onPress'> {
  name: TablerIconName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

export function TablerIcon({
  name,
  size = gridUnits(3),
  color = COLORS.SURFACE[900],
  style,
  onPress,
  accessibilityLabel,
  'aria-label': label = accessibilityLabel,
  ...others
}: TablerIconProps) {
  const glyph = (
    <Text
      allowFontScaling={false}
      {...(label && !onPress ? { role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
      {...others}
      style={[{ fontFamily: ICON_FONT, fontSize: size, lineHeight: size, color }, style]}
    >
      {String.fromCodePoint(glyphs[name])}
    </Text>
  );
  if (!onPress) return glyph;
  return (
    <Touchable aria-label={label} hitSlop={gridUnits(1.5)} onPress={onPress}>
      {glyph}
    </Touchable>
  );
}
