import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaScreen } from '../layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '../layout/ViewAvoidingKeyboard';
import { BASE_HEADER_HEIGHT } from '../marketplace/BaseHeader';
import { gridUnits } from '../tokens/gridUnits';

interface FormScreenProps {
  children?: ReactNode;
  /** At the bottom of the screen, or after the questions where there is no room. */
  actions: ReactNode;
  /** For a screen without a header. */
  withTopOffset?: boolean;
  /** For a screen that draws its header itself: the keyboard's offset knows only that of the stack. */
  hasOwnHeader?: boolean;
  scrolling?: Ref<ScrollView>;
}

/** Questions that scroll on a small phone, above what leads on. */
export const FormScreen = ({ children, actions, withTopOffset, hasOwnHeader, scrolling }: FormScreenProps) => (
  <SafeAreaScreen withTopOffset={withTopOffset} withoutBottomOffset={false}>
    <ViewAvoidingKeyboard additionalOffset={hasOwnHeader ? BASE_HEADER_HEIGHT : 0}>
      <ScrollView ref={scrolling} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.questions}>{children}</View>
        <View style={styles.actions}>{actions}</View>
      </ScrollView>
    </ViewAvoidingKeyboard>
  </SafeAreaScreen>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: gridUnits(2), padding: gridUnits(2), paddingTop: gridUnits(3) },
  questions: { flexGrow: 1, gap: gridUnits(2) },
  actions: { gap: gridUnits(2) },
});
