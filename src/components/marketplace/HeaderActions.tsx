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

/** What both headers do. Only a validated shop may use their actions. */
export function useHeader(colorStatusBar?: string) {
  const isEnabled = useIsShopValidated();
  const { setColor } = useStatusBarContext();
  useEffect(() => {
    if (colorStatusBar) setColor(colorStatusBar);
  }, [colorStatusBar, setColor]);
  return { isEnabled };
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

/** Only a header that shows the basket reads it: a failure is told over whatever is on the screen, also a charge. */
export function BasketAction({ disabled, ...request }: { disabled: boolean; updateBasket?: boolean }) {
  const { t } = useTranslation();
  const { rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { basket, error } = useFetchBasket({ enabled: !disabled }, request);
  useReportFailure(error);
  const units = basket ? Basket.getTotalQuantity(basket, false) : 0;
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
