import { KeyboardAvoidingView, StyleSheet, type KeyboardAvoidingViewProps } from 'react-native';
import { useHeaderHeight, useSafeArea } from '@/ports/accessors';
import { getPlatform } from '@/platform/getPlatform';

export const KEYBOARD_AVOIDING_VIEW_TEST_ID = 'keyboard_avoiding_view';

interface ViewAvoidingKeyboardProps extends KeyboardAvoidingViewProps {
  additionalOffset?: number;
}

export function ViewAvoidingKeyboard({ style, additionalOffset = 0, ...others }: ViewAvoidingKeyboardProps) {
  const headerHeight = useHeaderHeight();
  const { top } = useSafeArea();
  return (
    <KeyboardAvoidingView
      testID={KEYBOARD_AVOIDING_VIEW_TEST_ID}
      behavior={getPlatform().isIOS ? 'padding' : 'height'}
      keyboardVerticalOffset={(headerHeight || top) + additionalOffset}
      {...others}
      style={[styles.full, style]}
    />
  );
}

const styles = StyleSheet.create({ full: { flex: 1 } });
