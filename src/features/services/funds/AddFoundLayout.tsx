/*
 * Common frame of the screens for adding money: the balance card in its balance-only form on top,
 * and the screen's own content below it, all within the safe area. It reads nothing itself.
 */
import type { ReactNode } from 'react';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { BalanceCard, type BalanceProps } from '../shared/BalanceCard';

interface AddFoundLayoutProps {
  balanceProps: BalanceProps;
  /** The children see to the phone's bottom edge themselves. */
  withoutBottomOffset?: boolean;
  children: ReactNode;
}

export const ServiceAndChargesAddFoundLayout = ({
  balanceProps,
  withoutBottomOffset = false,
  children,
}: AddFoundLayoutProps) => (
  <SafeAreaScreen withoutBottomOffset={withoutBottomOffset}>
    <BalanceCard {...balanceProps} onlyBalance />
    {children}
  </SafeAreaScreen>
);
