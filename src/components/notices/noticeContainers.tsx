import { Portal } from '@gorhom/portal';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenWindow } from '../modals/ScreenWindow';

interface ContainerProps {
  /** What a screen reader calls it. */
  label: string;
  /** Android's back key, where the notice has a window of its own. */
  onBack: () => void;
  children: ReactNode;
}

/** At the top of the layer above the screens. What it leaves free can be touched. */
export function PortalContainerDump({ children }: ContainerProps) {
  return (
    <Portal>
      <View role="alert" pointerEvents="box-none" style={styles.top}>
        {children}
      </View>
    </Portal>
  );
}

/** At the top of a window of its own, which keeps touches from the screen. */
export const ModalContainerDump = (props: ContainerProps) => <ScreenWindow {...props} />;

const styles = StyleSheet.create({ top: { position: 'absolute', top: 0, left: 0, right: 0 } });
