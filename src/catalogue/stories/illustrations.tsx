/*
 * Lists every export of the illustrations module in a two-column grid, each with its name below
 * it. A newly exported illustration therefore appears without a change here, and each export has
 * to be something Picture accepts as a source.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import * as illustrations from '@/assets/illustrations/illustrations';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { Picture } from '@/components/pictures/Picture';

/** On the brand colour and on white, since result screens show them on both. */
export function Illustrations() {
  // Cells are half as wide as the list, so two make a row, and the remainder by 4 colours whole
  // rows in turn: indices 0 and 1 get the brand colour, 2 and 3 none, 4 and 5 the brand colour
  // again. The caption uses the same test to stay readable. Changing the number of columns means
  // changing this test too.
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.list}>
      {Object.entries(illustrations).map(([name, source], index) => (
        <View key={name} style={[styles.cell, index % 4 < 2 && styles.brand]}>
          <Picture source={source} contentFit="contain" style={styles.picture} />
          <TypographyLegacy.CaptionSmall color={index % 4 < 2 ? FontColor.WHITE : FontColor.DARK}>
            {name}
          </TypographyLegacy.CaptionSmall>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', padding: gridUnits(1), alignItems: 'center' },
  brand: { backgroundColor: COLORS.PRIMARY[600] },
  picture: { width: gridUnits(14), height: gridUnits(14) },
});
