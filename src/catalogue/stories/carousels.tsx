/*
 * Shows picture and component carousels under varied settings: zoom, looping, autoplay, page
 * indicators, missing pictures and loading. The carousel components come from hooks, not direct
 * imports, so the stories use whichever implementation the app supplies. In the banner story, page
 * changes and presses feed back into state and appear as a line of text.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { samplePicture } from '../../../samples/pictures';
import { CarouselImageCard } from '@/components/carousels/CarouselImageCard';
import { screenWidth } from '@/components/carousels/constants';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useCarouselComponent, useClock, useComponentCarousel } from '@/ports/accessors';

/**
 * Takes the word alone, so it can be given straight to map, whose extra index and array arguments
 * are ignored.
 */
const wide = (word: string) => samplePicture(word, { width: 820, height: 360 });
/**
 * The names serve as keys and labels, so they must stay unique. Their order matters too, as a page
 * index is turned back into a name through this list.
 */
const banners = ['Ofertas', 'Novedades', 'Bebidas', 'Botanas'].map((name) => ({ name, image: wide(name) }));
/**
 * Each word is also its own key in the carousel below, so a repeated one would clash.
 */
const brands = ['Agua', 'Jabón', 'Pan', 'Café', 'Galleta', 'Leche', 'Arroz', 'Frijol', 'Atún', 'Aceite', 'Sal', 'Té'];

/** Pictures that can be seen large. */
export function PictureCarousels() {
  // The first carousel starts on its second picture, since the index counts from 0, and repeats a
  // word to show two equal pictures in a row. The last one points at an address on the local
  // machine, to show a picture that fails to load.
  const { Carousel } = useCarouselComponent();
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <Carousel images={['Frente', 'Lado', 'Lado'].map(wide)} zoom initialIndex={1} />
      <Carousel images={['']} defaultImage zoom />
      <Carousel images={['https://localhost:1/lost.png', '']} />
    </ScrollView>
  );
}

export function BannerCarousels() {
  const { ComponentCarousel } = useComponentCarousel();
  // Starts with the name of the first banner, so the text is right before any page change has been
  // reported.
  const [shown, setShown] = useState('Ofertas');
  const [pressed, setPressed] = useState('');
  // The first row gets its banners late, as from a server.
  const { clock } = useClock();
  // Starts empty, so the first carousel has to cope with its data growing from none to four items
  // after it has mounted.
  const [arrived, setArrived] = useState<typeof banners>([]);
  useEffect(() => {
    // Waiting on the supplied clock and not on a bare timer lets whoever provides the clock
    // control the delay. The void marks the promise as deliberately not awaited, as an effect
    // callback must not return one.
    void clock.sleep(100).then(() => setArrived(banners));
  }, [clock]);
  // The first row loops and plays by itself every 8000 ms, and finds names in banners, which has
  // the same order as the late data. The second shrinks inactive items to 0.95 and puts its
  // indicator outside. The third aligns small round items to the start, each given 16 more than
  // its circle's width. The last has no items and is marked as loading, with a height set by its
  // own style.
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <ComponentCarousel
        data={arrived}
        renderItem={({ item }) => (
          <CarouselImageCard image={item.image} zoom label={item.name} onPress={() => setPressed(item.name)} />
        )}
        keyExtractor={({ name }) => name}
        itemWidth={screenWidth - 24}
        spaceBetween={8}
        loop
        autoPlayInterval={8000}
        showIndexSlider
        sliderWithBarsStyle
        onPageChange={(index) => setShown(banners[index]!.name)}
      />
      <TypographyLegacy.Caption
        style={styles.text}
      >{`A la vista: ${shown}. Tocado: ${pressed}`}</TypographyLegacy.Caption>
      <ComponentCarousel
        data={banners.slice(0, 3)}
        renderItem={({ item }) => <CarouselImageCard image={item.image} />}
        keyExtractor={({ name }) => name}
        itemWidth={screenWidth - 32}
        inactiveScale={0.95}
        showIndexSlider
        sliderWithBarsStyle
        sliderPosition="out"
      />
      <ComponentCarousel
        data={brands}
        renderItem={({ item }) => (
          <View style={styles.brand}>
            <TypographyLegacy.Caption>{item}</TypographyLegacy.Caption>
          </View>
        )}
        keyExtractor={(brand) => brand}
        itemWidth={gridUnits(10) + 16}
        firstItemAlignment="start"
        spaceHeadTail={16}
      />
      <ComponentCarousel data={[]} renderItem={() => null} keyExtractor={String} isDataLoading style={styles.loading} />
    </ScrollView>
  );
}

/**
 * The brand radius is half of the width and height, which makes a circle; change all three
 * together. The loading row needs a set height because it has no items to give it one.
 */
const styles = StyleSheet.create({
  list: { gap: gridUnits(3), paddingVertical: gridUnits(2) },
  text: { marginHorizontal: gridUnits(2) },
  brand: {
    width: gridUnits(10),
    height: gridUnits(10),
    borderRadius: gridUnits(5),
    borderWidth: 1,
    borderColor: COLORS.SURFACE[400],
    alignItems: 'center',
    justifyContent: 'center',
  },
  loading: { height: gridUnits(10) },
});
