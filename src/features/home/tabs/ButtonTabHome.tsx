import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { FontAlignment, FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';

interface ButtonTabHomeProps {
  focused: boolean;
  name: string;
  /** The icon. */
  children: ReactNode;
}

export const ButtonTabHome = ({ focused, name, children }: ButtonTabHomeProps) => (
  <View style={styles.button}>
    {focused && <View style={styles.mark} />}
    {children}
    <TypographyLegacy.CaptionSuperSmall
      weight={FontWeight.SEMI_BOLD}
      color={focused ? FontColor.PRIMARY : FontColor.MEDIUM}
      alignment={FontAlignment.CENTER}
      style={styles.name}
    >
      {name}
    </TypographyLegacy.CaptionSuperSmall>
  </View>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  /** On the upper edge of the tab bar. */
  mark: { position: 'absolute', top: -11, width: 40, height: 2, backgroundColor: COLORS.PRIMARY[500] },
  name: { lineHeight: 12 },
});
