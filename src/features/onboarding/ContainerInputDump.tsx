import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { DismissKeyboard } from '@/components/layout/DismissKeyboard';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { stylesFinancesLayout } from '@/components/screens/FinancesLayout';
import { COLORS } from '@/components/tokens/colors';

interface ContainerInputProps {
  style?: { mainContent?: StyleProp<ViewStyle>; subContent?: StyleProp<ViewStyle> };
  children?: ReactNode;
}

/** A screen with little to type: its content ends above the keyboard, which a tap beside the controls hides. */
export const ContainerInputDump = ({ style, children }: ContainerInputProps) => (
  <SafeAreaScreen withoutBottomOffset={false}>
    <ViewAvoidingKeyboard>
      <View style={[stylesFinancesLayout.container, style?.mainContent]}>
        {/* Above the keyboard a small phone has no room for all of it. */}
        <ScrollView
          keyboardShouldPersistTaps="handled"
          alwaysBounceVertical={false}
          contentContainerStyle={styles.atLeastFull}
          style={styles.content}
        >
          <DismissKeyboard>
            <View style={[styles.content, style?.subContent]}>{children}</View>
          </DismissKeyboard>
        </ScrollView>
      </View>
    </ViewAvoidingKeyboard>
  </SafeAreaScreen>
);

const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: COLORS.WHITE },
  atLeastFull: { flexGrow: 1 },
});
