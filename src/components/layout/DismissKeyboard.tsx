import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { isTextField } from '@/platform/isTextField';
import { useKeyboard } from '@/ports/accessors';

/** A tap that no child takes hides the keyboard. */
export function DismissKeyboard({ children }: { children: ReactNode }) {
  const { keyboard } = useKeyboard();
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={({ target }) => {
        if (!isTextField(target)) keyboard.dismiss();
      }}
      style={styles.full}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ full: { flex: 1, cursor: 'auto' } });
