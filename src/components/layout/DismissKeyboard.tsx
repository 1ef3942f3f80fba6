import type { ReactNode } from 'react';
import { Pressable, StyleSheet, TextInput } from 'react-native';
import { useKeyboard } from '../../ports/accessors';

/** A tap that no child takes hides the keyboard. */
export function DismissKeyboard({ children }: { children: ReactNode }) {
  const { keyboard } = useKeyboard();
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={({ target }) => {
        // In browsers a text field lets the tap that brings it the focus pass.
        if ((target as unknown) !== TextInput.State.currentlyFocusedInput()) keyboard.dismiss();
      }}
      style={styles.full}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ full: { flex: 1, cursor: 'auto' } });
