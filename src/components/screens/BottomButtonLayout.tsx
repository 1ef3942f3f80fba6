import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { Button } from '../buttons/Button';
import { SafeAreaScreen } from '../layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '../layout/ViewAvoidingKeyboard';
import { COLORS } from '../tokens/colors';
import { getPlatform } from '@/platform/getPlatform';
import { gridUnits } from '../tokens/gridUnits';

interface BottomButtonLayoutProps {
  children?: ReactNode;
  buttonProps: ComponentProps<typeof Button.Primary>;
}

/** Content that scrolls above a button that does not; both stay above the keyboard. */
export const BottomButtonLayout = ({ children, buttonProps }: BottomButtonLayoutProps) => (
  // Android draws the screen behind its own buttons; an iPhone's bar fits into the space below ours.
  <SafeAreaScreen withoutBottomOffset={getPlatform().isIOS}>
    <ViewAvoidingKeyboard>
      <ScrollView tabIndex={0} keyboardShouldPersistTaps="handled" style={styles.content}>
        {children}
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: gridUnits(getPlatform().isIOS ? 5 : 2) }]}>
        <Button.Primary {...buttonProps} />
      </View>
    </ViewAvoidingKeyboard>
  </SafeAreaScreen>
);

const styles = StyleSheet.create({
  content: { flex: 1 },
  bar: { padding: gridUnits(2), borderTopWidth: 1, borderTopColor: COLORS.SURFACE[400] },
});
