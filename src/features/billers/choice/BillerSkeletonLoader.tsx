/*
 * Placeholder screens for the biller lists while they load: one shared `Skeleton` plays whichever
 * animation the chosen variant gives it.
 */
import { StyleSheet, View } from 'react-native';
import {
  SubcategoryLoaderAnimation,
  WithFeaturedLoaderAnimation,
  WithoutFeaturedLoaderAnimation,
} from '@/assets/billers/animations';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useAnimationComponent } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

/**
 * The wrapper is a single accessible element, so a screen reader announces loading instead of the
 * animation's parts.
 */
function Skeleton({ source }: { source: object }) {
  const { t } = useTranslation();
  const { Animation } = useAnimationComponent();
  return (
    <SafeAreaScreen style={styles.screen}>
      <View accessible role="progressbar" aria-label={t.common.loading}>
        <Animation source={source} style={styles.player} />
      </View>
    </SafeAreaScreen>
  );
}

/**
 * Drawn when the loader is used without naming a variant: it warns and leaves an empty view.
 */
function Unspecified() {
  console.warn('You must use the loader specification');
  return <View />;
}

export const BillerSkeletonLoader = Object.assign(Unspecified, {
  Subcategory: () => <Skeleton source={SubcategoryLoaderAnimation} />,
  WithFeatured: () => <Skeleton source={WithFeaturedLoaderAnimation} />,
  WithoutFeatured: () => <Skeleton source={WithoutFeaturedLoaderAnimation} />,
});

/**
 * At a width of 360 the player is 640 high; the negative margin pulls it up and `overflow` cuts
 * what sticks out.
 */
const styles = StyleSheet.create({
  screen: { overflow: 'hidden' },
  player: { width: '100%', aspectRatio: 360 / 640, marginTop: gridUnits(-3) },
});
