/*
 * Draws the type variants of both scales next to each other, and the whole set of icons. Both
 * lists are derived from data, the variant names and the glyph table, so a new entry in either
 * appears here without an edit.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import glyphs from '@/assets/icons/glyphs.json';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '@/components/tokens/TablerIcon';
import { variantNames } from '@/components/typography/scale';
import { Typography } from '@/components/typography/Typography';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';

/** The fixed scale at the left, the one that grows with the window at the right. */
export function TypeScales() {
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {variantNames.map((name) => {
        // Each name must exist in both scales, as the same one indexes the two.
        const Fixed = TypographyLegacy[name];
        const Scaled = Typography[name];
        return (
          <View key={name} style={styles.row}>
            <Fixed style={styles.half}>{name}</Fixed>
            <Scaled style={styles.half}>Año 25%</Scaled>
          </View>
        );
      })}
    </ScrollView>
  );
}

/**
 * `Object.keys` returns plain strings, hence the cast. `tabIndex` lets the keyboard focus and
 * scroll a page that otherwise holds just icons. `styles.row` comes last, so its gap replaces the
 * one in `styles.list`.
 */
export function Icons() {
  return (
    <ScrollView tabIndex={0} contentContainerStyle={[styles.list, styles.row]}>
      {(Object.keys(glyphs) as TablerIconName[]).map((name) => (
        <TablerIcon key={name} name={name} aria-label={name} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { padding: gridUnits(2), gap: gridUnits(1) },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: gridUnits(2) },
  half: { flex: 1 },
});
