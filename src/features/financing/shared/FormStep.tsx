import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SeparateStepper, type SeparateStepperProps } from '@/components/headers/SeparateStepper';
import { DumpDropShadowStyle } from '@/components/layout/DumpDropShadowStyle';
import { FinancesLayout } from '@/components/screens/FinancesLayout';
import { useKeyboardAppearance } from '@/components/textFields/useKeyboardAppearance';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useSafeArea } from '@/ports/accessors';
import { useAfter } from '@/state/hooks/useAfter';

export interface FormStepProps {
  stepper: Omit<SeparateStepperProps, 'steps'>;
  title: string;
  children?: ReactNode;
  /** In a bar below what scrolls. */
  actions?: ReactNode;
  /**
   * Brings the end into sight once nobody types: a message there would be hidden, above a button that is grey for no
   * reason.
   */
  hasFaultAtEnd?: boolean;
}

/** Milliseconds until a new message has its room. */
const LAYOUT = 100;

/** Points: on a lower screen the title leaves its room to the fields. */
const ROOMY_HEIGHT = 640;

/** One page of a credit application. Every application has three steps. */
export function FormStep({ stepper, title, children, actions, hasFaultAtEnd }: FormStepProps) {
  const isRoomy = useWindowDimensions().height >= ROOMY_HEIGHT;
  const scrolling = useRef<ScrollView>(null);
  const { isKeyboardInView } = useKeyboardAppearance();
  useAfter(LAYOUT, () => scrolling.current?.scrollToEnd(), Boolean(hasFaultAtEnd) && !isKeyboardInView);

  return (
    <FinancesLayout>
      <ScrollView
        ref={scrolling}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <SeparateStepper steps={3} {...stepper} />
        <TypographyLegacy.H2
          role="heading"
          alignment={FontAlignment.CENTER}
          style={isRoomy ? styles.title : styles.lowTitle}
        >
          {title}
        </TypographyLegacy.H2>
        {children}
      </ScrollView>
      {actions ? <Bar>{actions}</Bar> : null}
    </FinancesLayout>
  );
}

const Bar = ({ children, inset = 0 }: { children: ReactNode; inset?: number }) => (
  <DumpDropShadowStyle>
    <View style={[styles.actions, { paddingBottom: inset }]}>{children}</View>
  </DumpDropShadowStyle>
);

/** The buttons of a page that reaches the phone's lower edge. */
export const BottomBar = ({ children }: { children: ReactNode }) => <Bar inset={useSafeArea().bottom}>{children}</Bar>;

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: gridUnits(0.5), padding: gridUnits(2) },
  title: { marginTop: gridUnits(2), marginBottom: gridUnits(1.5) },
  lowTitle: { marginTop: gridUnits(0.5) },
  actions: { gap: gridUnits(1) },
});
