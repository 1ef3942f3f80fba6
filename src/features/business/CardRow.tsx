import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, type CardProps } from '@/components/layout/Card';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';

interface CardRowProps extends Omit<CardProps, 'children'> {
  left: ReactNode;
  title: string;
  caption: string;
  right: ReactNode;
}

/** A card with two lines between a picture and a sign. */
export const CardRow = ({ left, title, caption, right, style, onPress }: CardRowProps) => (
  <Card onPress={onPress} style={[styles.card, style]}>
    {left}
    <View style={styles.texts}>
      <TypographyLegacy.Caption>{title}</TypographyLegacy.Caption>
      <TypographyLegacy.CaptionSmall color={FontColor.MEDIUM}>{caption}</TypographyLegacy.CaptionSmall>
    </View>
    {right}
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', padding: gridUnits(2) },
  texts: { flex: 1, marginLeft: gridUnits(2) },
});
