/*
 * Shows the walkthrough slider with the application's own slides, and the animated bottom action
 * in its plain and squared forms. The first story keeps the current index beside the slider and
 * lists the changes that the slider announces. The second replaces one function of the dependency
 * container, so that the components below it believe the keyboard is up.
 */
import { useContext, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clock3DPng, message3DPng, productAlt3DPng, update3DPng } from '@/assets/illustrations/illustrations';
import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { BottomActionAnimated } from '@/components/sliders/BottomActionAnimated';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { WalkthroughSlide } from '@/features/onboarding/WalkthroughSlide';
import { useSliderComponent } from '@/ports/accessors';
import { DependencyContainerContext } from '@/ports/container';
import type { WalkthroughSliderHandle } from '@/ports/components';
import { useTranslation } from '@/texts/TranslationProvider';

export function WalkthroughSlides() {
  const { t } = useTranslation();
  const { WalkthroughSlider } = useSliderComponent();
  const slider = useRef<WalkthroughSliderHandle>(null);
  const [index, setIndex] = useState(0);
  const [told, setTold] = useState<number[]>([]);
  // Matched to the slides by position, not by key. The order must follow that of
  // `t.walkthrough.slides`, and there must be a picture for each slide, because the `!` below
  // hides a missing one from the type checker.
  const pictures = [productAlt3DPng, update3DPng, message3DPng, clock3DPng];
  const slides = Object.entries(t.walkthrough.slides).map(([key, { title, description }], place) => ({
    key,
    title,
    textDetails: description,
    image: pictures[place]!,
  }));
  // Moves the slider through its handle and raises the index here as well, so the next press
  // counts on from the slide just asked for.
  const next = () => {
    slider.current?.goToSlide(index + 1);
    setIndex(index + 1);
  };
  return (
    <View style={styles.screen}>
      <TypographyLegacy.Caption color={FontColor.WHITE}>{`Avisos: ${told.join(', ')}`}</TypographyLegacy.Caption>
      <WalkthroughSlider
        ref={slider}
        data={slides}
        renderItem={WalkthroughSlide}
        renderNextButton={() => <IconButton.Primary iconName="arrow-right" title={t.common.next} onPress={next} />}
        showDoneButton={false}
        activeDotStyle={styles.activeDot}
        onChangeSlide={(shown) => {
          setIndex(shown);
          // Filled just from the slider's own reports, never from `next`. The caption thus shows
          // whether `goToSlide` causes a report as a swipe does.
          setTold([...told, shown]);
        }}
      />
    </View>
  );
}

/** Browsers never tell of a keyboard, so here it is always up. */
export function BottomActions() {
  // The assertion requires a container further up the tree; the story index supplies one through
  // its dependencies decorator.
  const container = useContext(DependencyContainerContext)!;
  const [show, setShow] = useState(true);
  // Calls back during the subscription itself for "keyboardDidShow" and never for other events.
  // Nothing is registered, so `remove` has nothing to do, but it must exist for callers that
  // unsubscribe.
  const addListener = (event: string, callback: () => void) => {
    if (event === 'keyboardDidShow') callback();
    return { remove() {} };
  };
  // The spreads keep the rest of the container and of its keyboard part; just `addListener` is
  // replaced, and just for this subtree. The value is a new object at each drawing, so its
  // consumers are drawn again too.
  return (
    <DependencyContainerContext value={{ ...container, keyboard: { ...container.keyboard, addListener } }}>
      <View style={styles.actions}>
        <Button.Secondary title="Mostrar u ocultar" onPress={() => setShow(!show)} />
        <BottomActionAnimated onPress={() => {}} {...{ show }} translationToShow={0} translationToHide={80} />
        <BottomActionAnimated onPress={() => {}} {...{ show }} translationToShow={0} translationToHide={80} squared />
      </View>
    </DependencyContainerContext>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.PRIMARY[500] },
  actions: { gap: gridUnits(3), padding: gridUnits(2) },
  activeDot: { width: gridUnits(3) },
});
