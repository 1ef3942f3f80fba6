import { Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import glyphs from '../../assets/icons/glyphs.json';
import { COLORS } from './colors';

export const ICON_FONT = 'tabler-icons';

/** To use another icon, add its name to `assets/icons/names.txt` and run `npm run icons`. */
export type TablerIconName = keyof typeof glyphs;

export interface TablerIconProps extends Omit<TextProps, 'style' | 'children'> {
  name: TablerIconName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

export function TablerIcon({ name, size = 24, color = COLORS.SURFACE[900], style, ...others }: TablerIconProps) {
  return (
    <Text
      allowFontScaling={false}
      aria-hidden={!others.onPress}
      role={others.onPress ? 'button' : undefined}
      {...others}
      style={[{ fontFamily: ICON_FONT, fontSize: size, lineHeight: size, color }, style]}
    >
      {String.fromCodePoint(glyphs[name])}
    </Text>
  );
}
