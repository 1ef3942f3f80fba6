import { useRef, useState, type ReactElement } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { capitalizeFirstLetter } from '@/domain/text';
import { SnappingScrollView } from '@/platform/snapping';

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

/** `inert` is a word of the browser; phones pass over it. */
const hidden = { 'aria-hidden': true, inert: true };

/** Pages side by side, chosen by a tab or a swipe. They are as high as the chosen one: what holds them scrolls. */
export function TopTabs({ tabs, placeholder }: TopTabsProps) {
  const pages = useRef<ScrollView>(null);
  const { width } = useWindowDimensions();
  const [chosen, setChosen] = useState(0);
  /** A page is drawn once it is chosen or a swipe begins, and then stays: a long one would hold the others back. */
  const [drawn, setDrawn] = useState([chosen]);
  if (!drawn.includes(chosen)) setDrawn([...drawn, chosen]);
  if (placeholder) return placeholder;

  const choose = (index: number) => {
    setChosen(index);
    pages.current?.scrollTo({ x: index * width, y: 0, animated: false });
  };
  return (
    <>
      <View role="tablist" style={styles.bar}>
        {tabs.map(({ name, title }, index) => (
          <Pressable
            key={name}
            role="tab"
            aria-selected={index === chosen}
            onPress={() => choose(index)}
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
      <SnappingScrollView
        ref={pages}
        horizontal
        disableIntervalMomentum
        interval={width}
        initialStep={chosen}
        scrollEventThrottle={16}
        onScroll={() => drawn.length < tabs.length && setDrawn([...tabs.keys()])}
        onRest={setChosen}
      >
        {tabs.map(({ name, page }, index) => (
          <View key={name} {...(index !== chosen && hidden)} style={{ width }}>
            <View style={index === chosen ? styles.grown : styles.aside}>{drawn.includes(index) && page}</View>
          </View>
        ))}
      </SnappingScrollView>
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
