import { StyleSheet, View } from 'react-native';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';

/** A value under its name. */
export const DetailRow = ({ title, description }: { title: string; description: string }) => (
  <View accessible style={styles.row}>
    <TypographyLegacy.Caption>{title}</TypographyLegacy.Caption>
    <TypographyLegacy.Caption color={FontColor.MEDIUM}>{description}</TypographyLegacy.Caption>
  </View>
);

const styles = StyleSheet.create({ row: { gap: gridUnits(0.5) } });
