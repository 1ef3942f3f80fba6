import { cloneElement, createElement, isValidElement, useState, type ComponentType, type ReactElement } from 'react';
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  View,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { endDrag } from '@/platform/endDrag';
import type { BottomSheetProps } from '@/ports/components';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontAlignment, FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { panel } from './SheetScrim';
import { SwipeBar } from './SwipeBar';
import { Touchable } from '../buttons/Touchable';

/** Points that a finger moves before the panel follows; less is a touch on the body. */
const PAN_START = 2;

/** The way of a finger in points, positive to the right and downwards. */
export interface Travel {
  dx: number;
  dy: number;
}

interface BottomSheetElementProps extends Pick<
  BottomSheetProps,
  'showLabel' | 'label' | 'content' | 'onClose' | 'showCloseButton' | 'labelProps' | 'isLoading' | 'tablerIconProps'
> {
  /** Both are worklets. */
  onGestureMove: (travel: Travel) => void;
  onGestureEnd: (travel: Travel) => void;
  /** To full screen or back, for those who cannot drag. */
  onToggle?: () => void;
  enabledGesture: boolean;
  isFullScreen: boolean;
  labelContainerHeight: number;
  animatedModalStyle: StyleProp<AnimatedStyle<ViewStyle>>;
  /** Of the element that names the sheet. */
  nameId: string;
}

type BodyProps = Partial<
  Pick<ScrollViewProps, 'style' | 'scrollEnabled' | 'showsVerticalScrollIndicator' | 'scrollEventThrottle' | 'onScroll'>
>;

/** The panel of a sheet, which follows the finger. */
export function BottomSheetElement({
  onGestureMove,
  onGestureEnd,
  onToggle,
  enabledGesture,
  isFullScreen,
  animatedModalStyle,
  showLabel,
  label,
  labelContainerHeight,
  content,
  onClose,
  showCloseButton,
  labelProps,
  isLoading = false,
  tablerIconProps,
  nameId,
}: BottomSheetElementProps) {
  const { t } = useTranslation();
  const [isScrolled, setScrolled] = useState(false);

  const drag = Gesture.Pan()
    .enabled(enabledGesture && !(isFullScreen && isScrolled))
    .onUpdate(({ translationX: dx, translationY: dy }) => onGestureMove({ dx, dy }))
    .onEnd(({ translationX: dx, translationY: dy }) => {
      onGestureEnd({ dx, dy });
      scheduleOnRN(endDrag);
    });
  // In full screen the way up belongs to the body, which can scroll.
  if (isFullScreen) drag.activeOffsetY(PAN_START).failOffsetY(-PAN_START);
  else drag.activeOffsetX([-PAN_START, PAN_START]).activeOffsetY([-PAN_START, PAN_START]);

  /** An element fills the panel, and scrolls where the panel does not take the finger. */
  const fitted = (body: ReactElement<BodyProps>) =>
    cloneElement(body, {
      style: styles.body,
      scrollEnabled: isFullScreen || !enabledGesture,
      showsVerticalScrollIndicator: false,
      scrollEventThrottle: 16,
      onScroll: (event) => {
        setScrolled(event.nativeEvent.contentOffset.y > 0);
        body.props.onScroll?.(event);
      },
    });

  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[panel, animatedModalStyle]}>
        {onToggle ? (
          <Pressable role="button" aria-label={t.marketplace.seeMore} aria-expanded={isFullScreen} onPress={onToggle}>
            <SwipeBar />
          </Pressable>
        ) : (
          <SwipeBar />
        )}
        {showLabel && (
          <View id={nameId} aria-hidden={isFullScreen} style={[styles.titleRow, { height: labelContainerHeight }]}>
            {typeof label === 'string' ? (
              <TypographyLegacy.Headline
                role="heading"
                color={FontColor.PRIMARY}
                alignment={FontAlignment.CENTER}
                numberOfLines={2}
                style={styles.title}
                {...labelProps}
              >
                {label}
              </TypographyLegacy.Headline>
            ) : (
              label
            )}
            {showCloseButton && (
              <Touchable aria-label={t.common.close} disabled={isFullScreen} onPress={onClose} style={styles.close}>
                <TablerIcon name="x" size={gridUnits(2)} color={COLORS.PRIMARY[500]} {...tablerIconProps} />
              </Touchable>
            )}
          </View>
        )}
        {isLoading && (
          <ActivityIndicator
            size="large"
            color={COLORS.PRIMARY[400]}
            accessibilityLabel={t.common.loading}
            accessibilityHint="loading"
            style={styles.spinner}
          />
        )}
        <View id={showLabel ? undefined : nameId} style={styles.body}>
          {isValidElement<BodyProps>(content) ? fitted(content) : createElement(content as ComponentType)}
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  titleRow: {
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: COLORS.SURFACE[300],
  },
  /** Clear of the close mark, and two lines fit the row. */
  title: { marginHorizontal: gridUnits(6), lineHeight: 20 },
  close: {
    position: 'absolute',
    right: 0,
    top: 0,
    bottom: 0,
    width: gridUnits(6),
    alignItems: 'center',
    justifyContent: 'center',
  },
  spinner: { margin: gridUnits(2) },
  body: { flex: 1, width: '100%' },
});
