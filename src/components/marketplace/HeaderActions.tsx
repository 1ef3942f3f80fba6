import { useEffect, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Basket } from '@/domain/marketplace/Basket';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useFetchBasket } from '@/state/basket';
import { useReportFailure } from '@/state/errorBus';
import { useAmountsContext } from '@/state/holders/amounts';
import { useIsShopValidated } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { useStatusBarContext } from '../statusBar/StatusBarProvider';
import { gridUnits } from '../tokens/gridUnits';
import { BasketIcon } from './BasketIcon';
import { TerminalIcon } from './TerminalIcon';
import { Touchable } from '../buttons/Touchable';

/** What both headers know. Only a validated shop has a basket, and may use their actions. */
export function useHeader(colorStatusBar?: string, basketRequest?: { updateBasket: boolean }) {
  const isEnabled = useIsShopValidated();
  const { basket, error } = useFetchBasket({ enabled: isEnabled }, basketRequest);
  useReportFailure(error);

  const { setColor } = useStatusBarContext();
  useEffect(() => {
    if (colorStatusBar) setColor(colorStatusBar);
  }, [colorStatusBar, setColor]);

  return { isEnabled, basketUnits: basket ? Basket.getTotalQuantity(basket, false) : 0 };
}

interface HeaderActionProps {
  /** What a screen reader says. */
  label: string;
  onPress?: () => unknown;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const HeaderAction = ({ label, onPress, disabled, style, children }: HeaderActionProps) => (
  <Touchable aria-label={label} disabled={disabled} onPress={() => void onPress?.()} style={[styles.action, style]}>
    {children}
  </Touchable>
);

export function BasketAction({ units, disabled }: { units: number; disabled: boolean }) {
  const { t } = useTranslation();
  const { rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  return (
    <HeaderAction label={t.headerSearch.basket(units)} disabled={disabled} onPress={rootFlow.pushToBasketCheckout}>
      <BasketIcon quantity={units} />
    </HeaderAction>
  );
}

export function TerminalAction({
  disabled,
  ...colors
}: {
  disabled: boolean;
  color?: string;
  backgroundColor?: string;
}) {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { amounts } = useAmountsContext();
  return (
    <HeaderAction
      label={t.headerSearch.terminal(amounts.length)}
      disabled={disabled}
      onPress={currentFlow.pushToAmounts}
    >
      <TerminalIcon quantity={amounts.length} {...colors} />
    </HeaderAction>
  );
}

const styles = StyleSheet.create({
  action: { width: gridUnits(5), height: gridUnits(6), alignItems: 'center', justifyContent: 'center' },
});
