import { useLayoutEffect } from 'react';
import { Keyboard, Modal, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { ModalWindowProps } from './modalWindowProps';

/** An iPhone shows one `Modal` at a time, and never one that opens while another is still leaving. */
function Overlay({ onBack, children }: ModalWindowProps) {
  // The keyboard of the screen beneath would stand in front of it.
  useLayoutEffect(() => Keyboard.dismiss(), []);
  return (
    <FullWindowOverlay>
      {/* The window lets through what nothing in it covers, and a view that draws nothing is left out unless kept. */}
      <View collapsable={false} onAccessibilityEscape={onBack} style={styles.full}>
        {children}
      </View>
    </FullWindowOverlay>
  );
}

const Dialog = ({ onBack, children }: ModalWindowProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
    {children}
  </Modal>
);

/**
 * A window over everything, status bar included, for as long as it is drawn.
 * The screen beneath takes no touches.
 */
export const ModalWindow = Platform.OS === 'ios' ? Overlay : Dialog;

const styles = StyleSheet.create({ full: { flex: 1 } });
