import { Modal, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { ModalWindowProps } from './modalWindowProps';

/**
 * A window over everything, status bar included, for as long as it is drawn.
 * The screen beneath takes no touches.
 */
export function ModalWindow({ onBack, children }: ModalWindowProps) {
  // An iPhone shows one `Modal` at a time, and never one that opens while another is still leaving.
  if (Platform.OS === 'ios') {
    return (
      <FullWindowOverlay>
        {/* The window itself lets through what nothing in it covers. */}
        <View style={styles.full}>{children}</View>
      </FullWindowOverlay>
    );
  }
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      {children}
    </Modal>
  );
}

const styles = StyleSheet.create({ full: { flex: 1 } });
