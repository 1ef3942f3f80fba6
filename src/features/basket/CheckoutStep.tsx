import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { gridUnits } from '@/components/tokens/gridUnits';
import { BreadCrumbles } from './BreadCrumbles';

/** The frame of a step: the progress, with the steps before it done, over what the step shows. */
export const CheckoutStep = ({
  step,
  children,
}: Pick<ComponentProps<typeof BreadCrumbles>, 'step'> & { children: ReactNode }) => (
  <SafeAreaScreen withoutBottomOffset={false}>
    <BreadCrumbles step={step} completedSteps={[0, 1].slice(0, step)} />
    {children}
  </SafeAreaScreen>
);

/** Of what scrolls in a step. */
export const { stepContent } = StyleSheet.create({
  stepContent: { flexGrow: 1, gap: gridUnits(1.5), padding: gridUnits(2) },
});
