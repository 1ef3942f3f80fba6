/*
 * Shows the slides one by one and leads to the phone entry, from the skip button or from the
 * button on the last slide. `SLIDES` fixes their order, pictures, texts and events. `index` is the
 * shared state: the next button and the slider's own change callback both set it, and from it
 * follow the event that is sent and the button that shows.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tolvekLogoWithName } from '@/assets/logo/logo';
import {
  onboardingAppPicture,
  onboardingCouponPicture,
  onboardingDeliveryPicture,
  onboardingTimePicture,
} from '@/assets/walkthrough/pictures';
import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { letDoubleTapPass } from '@/components/layout/TouchGround';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { EventType } from '@/domain/tracking/analytics';
import { OnboardingFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation, useSafeArea, useSliderComponent } from '@/ports/accessors';
import type { WalkthroughSliderHandle } from '@/ports/components';
import { useSendAnalyticsEvent, useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { WalkthroughSlide } from './WalkthroughSlide';
import { Picture } from '@/components/pictures/Picture';

/**
 * The order here is the order on the screen, and `index` counts along it. `as const` keeps each
 * `step` a literal type, so that the lookup in the translated texts is checked by the compiler.
 */
const SLIDES = [
  { key: 'one', step: 'step1', image: onboardingDeliveryPicture, event: EventType.ONBOARDING_STEP1 },
  { key: 'two', step: 'step2', image: onboardingAppPicture, event: EventType.ONBOARDING_STEP2 },
  { key: 'three', step: 'step3', image: onboardingCouponPicture, event: EventType.ONBOARDING_STEP3 },
  { key: 'four', step: 'step4', image: onboardingTimePicture, event: EventType.ONBOARDING_STEP4 },
] as const;

/** What Tolvek offers, in four slides that lead to the phone entry. */
export function Walkthrough() {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(RootFlowName.ONBOARDING);
  const { WalkthroughSlider } = useSliderComponent();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  // The strip at the foot of the screen fills the lower inset in the colour of the slides' cards,
  // so that the card seems to reach the edge.
  const { bottom } = useSafeArea();
  const slider = useRef<WalkthroughSliderHandle>(null);
  const [index, setIndex] = useState(0);
  const isLast = index === SLIDES.length - 1;

  useSetScreenAnalytics(OnboardingFlowScreen.WALKTHROUGH);
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[500]);
  // The effect runs on mount too, so the first slide is reported as well, and going back to a
  // slide reports it again. `void` drops the promise, because an effect may return nothing but a
  // cleanup function.
  useEffect(() => void sendAnalyticsEvent(SLIDES[index]!.event), [index, sendAnalyticsEvent]);

  // `description` becomes `textDetails`, the name under which `WalkthroughSlide` takes it.
  const slides = SLIDES.map(({ key, step, image }) => {
    const { title, description } = t.walkthrough.slides[step];
    return { key, image, title, textDetails: description };
  });

  // The index is set without waiting for the slider's callback. From slide 0 it becomes 1 at once
  // and the second event goes out; if the callback then reports 1 as well, the state does not
  // change and no event is repeated.
  function handleNextSlide() {
    slider.current?.goToSlide(index + 1);
    setIndex(index + 1);
    // True at index 2 of 0 to 3, so for the tap that brings in the last slide. There the next
    // button gives way to one with the same arrow that leaves the walkthrough, and a quick second
    // tap could land on it.
    if (index + 2 === SLIDES.length) letDoubleTapPass();
  }

  // Only this way out sends the skip event. The button on the last slide goes to the same screen
  // without it.
  function handleOmitWalkthrough() {
    void sendAnalyticsEvent(EventType.SKIP_WELCOME);
    currentFlow.pushToValidatePhone();
  }

  return (
    <SafeAreaScreen withTopOffset backgroundColor={COLORS.PRIMARY[500]}>
      <View style={styles.header}>
        <Picture source={tolvekLogoWithName} contentFit="contain" style={styles.logo} />
        <Button.Tertiary
          transparent
          color={COLORS.WHITE}
          title={t.common.skip}
          onPress={handleOmitWalkthrough}
          style={styles.skip}
        />
      </View>
      <View style={styles.slides}>
        <WalkthroughSlider
          ref={slider}
          data={slides}
          renderItem={WalkthroughSlide}
          renderNextButton={() => (
            <IconButton.Primary
              iconName="arrow-right"
              title={t.common.next}
              testID="onboardingNext"
              onPress={handleNextSlide}
            />
          )}
          // Already while the last slide moves in: a quick second tap must not ask for a fifth.
          showNextButton={!isLast}
          showDoneButton={false}
          activeDotStyle={styles.activeDot}
          onChangeSlide={setIndex}
        />
        {isLast && (
          <View style={styles.last}>
            <IconButton.Primary
              iconName="arrow-right"
              title={t.common.continue}
              onPress={currentFlow.pushToValidatePhone}
            />
          </View>
        )}
      </View>
      <View style={{ height: bottom, backgroundColor: COLORS.SURFACE[100] }} />
    </SafeAreaScreen>
  );
}

/**
 * `skip` and `last` are positioned absolutely: the logo stays centred however long the skip text
 * is, and the last button takes no height from the slider.
 */
const styles = StyleSheet.create({
  header: { height: gridUnits(7), alignItems: 'center', justifyContent: 'center' },
  logo: { width: 125, height: 32 },
  skip: { position: 'absolute', right: 0, paddingHorizontal: gridUnits(1.5) },
  slides: { flex: 1 },
  activeDot: { width: gridUnits(3) },
  last: { position: 'absolute', right: gridUnits(2), bottom: gridUnits(2) },
});
