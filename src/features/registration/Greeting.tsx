import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { handshakePNG } from '@/assets/illustrations/illustrations';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { Picture } from '@/components/pictures/Picture';

interface GreetingProps {
  title: string;
  text: string;
  /** The buttons, one under the other. */
  children: ReactNode;
}

/** Meets a person who has been here before. */
export function Greeting({ title, text, children }: GreetingProps) {
  useStatusBarOnFocus(StatusBarStyle.DARK_CONTENT, COLORS.SURFACE[100]);
  return (
    <SafeAreaScreen withTopOffset withoutBottomOffset={false} style={styles.screen}>
      <TypographyLegacy.H2 role="heading">{title}</TypographyLegacy.H2>
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>{text}</TypographyLegacy.Paragraph>
      <Picture source={handshakePNG} contentFit="contain" style={styles.picture} />
      <View style={styles.buttons}>{children}</View>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 12 },
  screen: { gap: 12, padding: gridUnits(2), paddingTop: gridUnits(3) },
  /** Takes the room that is left, so that the buttons stay in sight on a small phone. */
  picture: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 320 },
});
