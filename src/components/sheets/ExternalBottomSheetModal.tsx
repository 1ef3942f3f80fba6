import { useEffect, useId, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { screenHeight } from '@/platform/screenHeight';
import { useSafeArea } from '@/ports/accessors';
import type { ExternalBottomSheetProps } from '@/ports/components';
import { useIsDrawn } from '../modals/useIsDrawn';
import { gridUnits } from '../tokens/gridUnits';
import { LoaderBottomSheet } from './LoaderBottomSheet';
import { snapHeight } from './sheetHeights';
import { panel, SheetScrim } from './SheetScrim';
import { SwipeBar } from './SwipeBar';
import { useSheetHeight } from './useSheetHeight';

/** The sheet behind the `ExternalBottomSheet` port: its caller opens and closes it by its handle; nobody drags it. */
export function ExternalBottomSheetModal({
  refBottomSheet,
  isLoadingBodyData = false,
  onDismiss,
  loaderComponent = <LoaderBottomSheet />,
  height = 600,
  content,
  snapPoints = ['5%', height],
  onReady,
}: ExternalBottomSheetProps) {
  const id = useId();
  const insets = useSafeArea();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(refBottomSheet, () => ({ present: () => setOpen(true), forceClose: () => setOpen(false) }), []);

  const ready = useRef(onReady);
  useEffect(() => {
    ready.current?.();
  }, []);

  const isDrawn = useIsDrawn(isOpen, onDismiss);
  // The sheet opens at the second point.
  const openHeight = snapHeight(snapPoints[1] ?? snapPoints[0] ?? height, screenHeight(), insets);
  const { panelStyle } = useSheetHeight(isOpen, openHeight);

  if (!isDrawn) return null;
  return (
    <SheetScrim isVisible={isOpen} onPress={close} onBack={close} labelledBy={id}>
      <Animated.View id={id} style={[panel, styles.panel, { paddingBottom: insets.bottom }, panelStyle]}>
        <SwipeBar />
        <View style={styles.body}>{isLoadingBodyData ? loaderComponent : content}</View>
      </Animated.View>
    </SheetScrim>
  );
}

const styles = StyleSheet.create({
  /** It gives way to the keyboard. */
  panel: { flexShrink: 1 },
  body: { flex: 1, marginHorizontal: gridUnits(2) },
});
