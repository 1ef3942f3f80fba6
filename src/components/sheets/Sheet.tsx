import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { screenHeight } from '@/platform/screenHeight';
import { useSafeArea } from '@/ports/accessors';
import type { BottomSheetProps } from '@/ports/components';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { BottomSheetElement, type Travel } from './BottomSheetElement';
import { FullScreenHeader } from './FullScreenHeader';
import { fillsAfterRelease, HEADER_HEIGHT, heightWhileDragged, sheetHeights } from './sheetHeights';
import { SheetScrim } from './SheetScrim';
import { toHeight, useSheetHeight } from './useSheetHeight';

interface SheetProps extends BottomSheetProps {
  /** For the element that names the sheet. */
  nameId: string;
  /** Told whether this sheet has the place that all sheets share. */
  onPlace: (isHere: boolean) => void;
}

/** One sheet, from its opening until it is gone. */
export function Sheet({
  isVisible,
  height: neededHeight = 0,
  onClose,
  onFullScreen,
  label,
  showLabel = false,
  alwaysVisible = false,
  disabledGesture = false,
  showCloseButton = true,
  labelContainerHeight = gridUnits(6),
  initialModalHeightForce,
  animatedModalStyle,
  nameId,
  onPlace,
  ...others
}: SheetProps) {
  const insets = useSafeArea();
  const measure = () =>
    sheetHeights({ height: neededHeight, alwaysVisible, initialModalHeightForce, showLabel }, screenHeight(), insets);
  // What the body needs is asked at each opening; a change in between does not move the sheet.
  const [opening, setOpening] = useState(() => ({ isVisible, heights: measure() }));
  const [isFullScreen, setFullScreen] = useState(false);
  if (isVisible !== opening.isVisible) {
    setOpening({ isVisible, heights: isVisible ? measure() : opening.heights });
    if (isVisible) setFullScreen(false);
  }
  const { heights } = opening;
  const { open, full, canExpand } = heights;
  const { height, panelStyle } = useSheetHeight(isVisible, open, full);

  const goesFull = useSharedValue(false);
  useEffect(() => {
    if (isVisible) goesFull.set(false);
  }, [isVisible, goesFull]);

  useEffect(() => {
    onPlace(true);
    return () => onPlace(false);
    // Only coming and going count.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  /** Drawing anew waits for the end of the movement, which it would hold up. */
  const arrive = (isFull: boolean) => {
    setFullScreen(isFull);
    if (isFull) onFullScreen?.();
  };
  const settle = (isFull: boolean) => {
    'worklet';
    goesFull.set(isFull);
    height.set(
      toHeight(isFull ? full : open, (isDone) => {
        'worklet';
        if (isDone) scheduleOnRN(arrive, isFull);
      }),
    );
  };
  const heightUnder = (dy: number) => {
    'worklet';
    return (goesFull.get() ? full : open) - dy;
  };
  const follow = ({ dy }: Travel) => {
    'worklet';
    height.set(heightWhileDragged(heightUnder(dy), heights));
  };
  const release = ({ dy }: Travel) => {
    'worklet';
    settle(fillsAfterRelease(heightUnder(dy), heights, goesFull.get()));
  };
  const close = () => {
    if (alwaysVisible && isFullScreen) settle(false);
    onClose?.();
  };

  const headerStyle = useAnimatedStyle(() => ({
    // Its shadow would fall into the screen.
    opacity: height.get() > open ? 1 : 0,
    transform: [{ translateY: ((height.get() - full) / (full - open)) * (HEADER_HEIGHT + insets.top) }],
  }));

  const text = typeof label === 'string' ? label : '';
  const parts = (
    <>
      <BottomSheetElement
        {...others}
        {...{ label, showLabel, showCloseButton, labelContainerHeight, onClose, isFullScreen, nameId }}
        onGestureMove={follow}
        onGestureEnd={release}
        onToggle={canExpand && !disabledGesture ? () => settle(!isFullScreen) : undefined}
        enabledGesture={!disabledGesture}
        animatedModalStyle={[
          { paddingBottom: insets.bottom },
          panelStyle,
          alwaysVisible && styles.edge,
          animatedModalStyle,
        ]}
      />
      {canExpand && (
        <FullScreenHeader
          headerFadeEffect={headerStyle}
          label={text}
          handleClose={close}
          height={HEADER_HEIGHT}
          isShown={isFullScreen}
        />
      )}
    </>
  );
  if (alwaysVisible) {
    return (
      <View pointerEvents="box-none" style={styles.persistent}>
        {parts}
      </View>
    );
  }
  return (
    <SheetScrim isVisible={isVisible} onPress={close} label={text} labelledBy={nameId} avoidsKeyboard={!isFullScreen}>
      {parts}
    </SheetScrim>
  );
}

const styles = StyleSheet.create({
  /** Without a backdrop the panel needs one. */
  edge: { borderWidth: 1, borderBottomWidth: 0, borderColor: COLORS.SURFACE[400] },
  persistent: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, justifyContent: 'flex-end' },
});
