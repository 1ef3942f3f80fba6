import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SeparateStepper, type SeparateStepperProps } from '@/components/headers/SeparateStepper';
import { DumpDropShadowStyle } from '@/components/layout/DumpDropShadowStyle';
import { FinancesLayout } from '@/components/screens/FinancesLayout';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useSafeArea } from '@/ports/accessors';

export interface FormStepProps {
  stepper: Omit<SeparateStepperProps, 'steps'>;
  title: string;
  children?: ReactNode;
  /** In a bar below what scrolls. */
  actions?: ReactNode;
  scrollRef?: Ref<ScrollView>;
}

/** One page of a credit application. Every application has three steps. */
export function FormStep({ stepper, title, children, actions, scrollRef }: FormStepProps) {
  const { bottom } = useSafeArea();
  return (
    <FinancesLayout>
      <ScrollView
        ref={scrollRef}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, !actions && { paddingBottom: gridUnits(2) + bottom }]}
      >
        <SeparateStepper steps={3} {...stepper} />
        <TypographyLegacy.H2 role="heading" alignment={FontAlignment.CENTER} style={styles.title}>
          {title}
        </TypographyLegacy.H2>
        {children}
      </ScrollView>
      {actions ? <BottomBar>{actions}</BottomBar> : null}
    </FinancesLayout>
  );
}

/** The bar of a page's buttons, clear of the phone's own. */
export function BottomBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeArea();
  return (
    <DumpDropShadowStyle>
      <View style={[styles.actions, { paddingBottom: bottom }]}>{children}</View>
    </DumpDropShadowStyle>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: gridUnits(1), padding: gridUnits(2) },
  title: { marginTop: gridUnits(2), marginBottom: gridUnits(1) },
  actions: { gap: gridUnits(1) },
});
