import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { screenHeight } from '../../platform/screenHeight';
import { useSafeArea } from '../../ports/accessors';
import type { BottomSheetProps } from '../../ports/components';
import { gridUnits } from '../tokens/gridUnits';
import { BottomSheetElement } from './BottomSheetElement';
import { FullScreenHeader } from './FullScreenHeader';
import { afterRelease, HEADER_HEIGHT, heightWhileDragged, sheetHeights } from './sheetHeights';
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
  const { top } = useSafeArea();
  const measure = () =>
    sheetHeights({ height: neededHeight, alwaysVisible, initialModalHeightForce, showLabel }, screenHeight(), top);
  // What the body needs is asked at each opening; a change in between does not move the sheet.
  const [opening, setOpening] = useState(() => ({ isVisible, heights: measure() }));
  const [isFullScreen, setFullScreen] = useState(false);
  if (isVisible !== opening.isVisible) {
    setOpening({ isVisible, heights: isVisible ? measure() : opening.heights });
    if (isVisible) setFullScreen(false);
  }
  const { heights } = opening;
  const { open, full, canExpand } = heights;
  const { height, panelStyle } = useSheetHeight(isVisible, open);

  useEffect(() => {
    onPlace(true);
    return () => onPlace(false);
    // Only coming and going count.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const settle = (isFull: boolean) => {
    setFullScreen(isFull);
    if (isFull) onFullScreen?.();
  };
  const close = () => {
    if (alwaysVisible && isFullScreen) {
      height.set(toHeight(open));
      setFullScreen(false);
    }
    onClose?.();
  };

  const start = isFullScreen ? full : open;
  const follow = (dy: number) => {
    'worklet';
    height.set(heightWhileDragged(start - dy, heights));
  };
  const release = (dy: number) => {
    'worklet';
    const end = afterRelease(start - dy, heights, isFullScreen);
    if (!end) return;
    height.set(toHeight(end === 'full' ? full : open));
    scheduleOnRN(settle, end === 'full');
  };
  const headerStyle = useAnimatedStyle(() => ({
    // Its shadow would fall into the screen.
    opacity: height.get() > open ? 1 : 0,
    transform: [{ translateY: ((height.get() - full) / (full - open)) * (HEADER_HEIGHT + top) }],
  }));

  const text = typeof label === 'string' ? label : '';
  const parts = (
    <>
      <BottomSheetElement
        {...others}
        {...{ label, showLabel, showCloseButton, labelContainerHeight, onClose, isFullScreen, nameId }}
        onGestureMove={follow}
        onGestureEnd={release}
        enabledGesture={!disabledGesture}
        animatedModalStyle={[panelStyle, animatedModalStyle]}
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
    <SheetScrim isVisible={isVisible} onPress={close} label={text} labelledBy={nameId}>
      {parts}
    </SheetScrim>
  );
}

const styles = StyleSheet.create({
  persistent: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, justifyContent: 'flex-end' },
});
