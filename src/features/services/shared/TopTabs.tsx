import { useRef, useState, type ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Pages, type PagesHandle } from '@/components/carousels/Pages';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { capitalizeFirstLetter } from '@/domain/text';

export interface TopTab {
  name: string;
  title: string;
  page: ReactElement;
}

interface TopTabsProps {
  tabs: TopTab[];
  /** Stands in for the tabs, which remember their choice meanwhile. */
  placeholder?: ReactElement;
}

/** Pages side by side, chosen by a tab or a swipe. They are as high as the chosen one: what holds them scrolls. */
export function TopTabs({ tabs, placeholder }: TopTabsProps) {
  const pages = useRef<PagesHandle>(null);
  const [chosen, setChosen] = useState(0);
  if (placeholder) return placeholder;

  return (
    <>
      <View role="tablist" style={styles.bar}>
        {tabs.map(({ name, title }, index) => (
          <Pressable
            key={name}
            role="tab"
            aria-selected={index === chosen}
            onPress={() => pages.current?.goTo(index)}
            style={[styles.tab, index === chosen && styles.indicator]}
          >
            <TypographyLegacy.Caption
              alignment={FontAlignment.CENTER}
              weight={index === chosen ? FontWeight.SEMI_BOLD : FontWeight.REGULAR}
              color={index === chosen ? FontColor.PRIMARY500 : FontColor.SURFACE600}
            >
              {capitalizeFirstLetter(title.toLowerCase())}
            </TypographyLegacy.Caption>
          </Pressable>
        ))}
      </View>
      <Pages
        ref={pages}
        data={tabs}
        keyExtractor={({ name }) => name}
        renderItem={({ item, index }) => (
          <View style={index === chosen ? styles.grown : styles.aside}>{item.page}</View>
        )}
        initialIndex={chosen}
        onlyCurrent
        onPass={setChosen}
        style={styles.grown}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: COLORS.SURFACE[400] },
  tab: {
    flex: 1,
    minHeight: gridUnits(6),
    justifyContent: 'center',
    paddingHorizontal: gridUnits(0.5),
    borderBottomWidth: 3,
    borderBottomColor: COLORS.TRANSPARENT,
  },
  indicator: { borderBottomColor: COLORS.PRIMARY[500] },
  grown: { flexGrow: 1 },
  aside: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden' },
});
