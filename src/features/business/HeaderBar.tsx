import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useSafeArea } from '@/ports/accessors';

interface HeaderBarProps {
  title?: string;
  left?: ReactNode;
  right?: ReactNode;
  backgroundColor?: string;
  /** A `FontColor`. */
  titleColor?: number;
}

/** A bar below the phone's status bar. Its sides are equally wide, so that the title stands in the middle. */
export function HeaderBar({
  title,
  left,
  right,
  backgroundColor = COLORS.PRIMARY[500],
  titleColor = FontColor.WHITE,
}: HeaderBarProps) {
  const { top } = useSafeArea();
  return (
    <View style={[styles.bar, { backgroundColor, paddingTop: top, height: top + gridUnits(6) }]}>
      <View style={styles.side}>{left}</View>
      {title ? (
        <TypographyLegacy.Headline role="heading" color={titleColor} alignment={FontAlignment.CENTER} numberOfLines={1}>
          {title}
        </TypographyLegacy.Headline>
      ) : null}
      <View style={[styles.side, styles.right]}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1, flexDirection: 'row' },
  right: { justifyContent: 'flex-end' },
});
