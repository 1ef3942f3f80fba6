import { useEffect, useRef } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import { SnappingScrollView } from '@/platform/snapping';
import type { PlaceAddress, PlaceMarker } from '@/ports/places';
import { HybridPressable } from '../buttons/HybridPressable';
import { screenWidth } from '../carousels/constants';
import { COLORS } from '../tokens/colors';
import { Elevations } from '../tokens/elevations';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { nameOf, surroundingsOf } from './addressLines';

const cardWidth = 0.9 * screenWidth;
const space = 0.05 * screenWidth;

interface AddressCardsProps {
  markers: PlaceMarker[];
  selectedIndex: number;
  /** Another card has become the nearest, maybe under a moving finger. */
  onSelect: (index: number) => void;
  onPress?: (address: PlaceAddress) => void;
}

/** One address after the other; a new list starts at its first. */
export function AddressCards({ markers, selectedIndex, onSelect, onPress }: AddressCardsProps) {
  const strip = useRef<ScrollView>(null);
  useEffect(() => {
    strip.current?.scrollTo({ x: 0, animated: false });
  }, [markers]);

  return (
    <SnappingScrollView
      ref={strip}
      horizontal
      interval={cardWidth + space}
      inset={space}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        const nearest = Math.round(nativeEvent.contentOffset.x / (cardWidth + space));
        if (nearest !== selectedIndex && markers[nearest]) onSelect(nearest);
      }}
      contentContainerStyle={styles.strip}
      style={styles.box}
    >
      {markers.map(({ address }, index) => (
        <HybridPressable
          key={index}
          accessibilityState={{ selected: index === selectedIndex }}
          onPress={() => onPress?.(address)}
          style={styles.card}
        >
          <TypographyLegacy.Caption numberOfLines={2}>{nameOf(address)}</TypographyLegacy.Caption>
          <TypographyLegacy.Caption numberOfLines={2} color={FontColor.MEDIUM}>
            {surroundingsOf(address)}
          </TypographyLegacy.Caption>
        </HybridPressable>
      ))}
    </SnappingScrollView>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 0 },
  /** With room for the shadows. */
  strip: { gap: space, paddingVertical: gridUnits(1) },
  card: {
    width: cardWidth,
    height: 104,
    borderRadius: 16,
    paddingHorizontal: gridUnits(2),
    justifyContent: 'center',
    backgroundColor: COLORS.SURFACE[100],
    ...Elevations.level1,
  },
});
