/*
 * Lays out the loading placeholders and the empty-result views, each drawn with differing props so
 * that their looks can be compared. The two exported components take no props and keep no state;
 * what they show is fixed by the literals in their markup. The shared style sheet supplies the
 * sizes, mostly as multiples of the grid unit.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { cashMachinePNG } from '@/assets/illustrations/illustrations';
import { BaseLoader } from '@/components/loading/BaseLoader';
import EmptyResult from '@/components/loading/EmptyResult';
import { Loader, LoadingWrapper } from '@/components/loading/Loader';
import SkeletonBar from '@/components/loading/SkeletonBar';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';

/**
 * BaseLoader passes its style to a render function, so both tiles of the row receive the same one.
 * Of the two wrappers, the first has isLoading set and no children, the second has children and no
 * isLoading.
 */
export function Loaders() {
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <SkeletonBar />
      <SkeletonBar width="60%" height={32} loaderStyle={{ borderRadius: 4 }} />
      <BaseLoader
        loader={(style) => (
          <View style={styles.row}>
            <Animated.View style={[styles.tile, style]} />
            <Animated.View style={[styles.tile, style]} />
          </View>
        )}
      />
      <View style={styles.half}>
        <Loader />
      </View>
      <View style={styles.half}>
        <LoadingWrapper isLoading loaderProps={{ size: 'small', color: COLORS.SURFACE[700] }} />
      </View>
      <LoadingWrapper>
        <TypographyLegacy>Ya está</TypographyLegacy>
      </LoadingWrapper>
    </ScrollView>
  );
}

/**
 * The first result gets no props and rests on the component's defaults; the second replaces title,
 * description and picture.
 */
export function EmptyResults() {
  return (
    <View style={styles.fill}>
      <EmptyResult />
      <EmptyResult
        title="Sin movimientos"
        description="Los pagos de servicios y tiempo aire los encontrarás aquí."
        imageSource={cashMachinePNG}
      />
    </View>
  );
}

/**
 * Children of a scroll view have no bounded height to fill, so `tile` and `half` set one
 * themselves.
 */
const styles = StyleSheet.create({
  list: { padding: gridUnits(2), gap: gridUnits(2) },
  fill: { flex: 1, paddingHorizontal: gridUnits(2) },
  row: { flexDirection: 'row', gap: gridUnits(2) },
  tile: { flex: 1, height: gridUnits(12) },
  half: { height: gridUnits(16) },
});
