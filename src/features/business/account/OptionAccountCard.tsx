/*
 * Renders one tappable row of the account menu and decides where a tap leads. A caller's onPress
 * wins; otherwise open() either enters the account flow from outside through rootFlow, or moves
 * within it through currentFlow.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { TablerIcon, type TablerIconName } from '@/components/tokens/TablerIcon';
import { RootFlowName, type MyAccountFlowScreen } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { CardRow } from '../CardRow';

export interface OptionAccount {
  name: string;
  description: string;
  icon: TablerIconName;
  /**
   * May be left out: inside the account's stack a tap then does nothing, while from restock the
   * account is opened with no initial screen named.
   */
  screenName?: MyAccountFlowScreen;
}

interface OptionAccountCardProps {
  optionAccount: OptionAccount;
  style?: StyleProp<ViewStyle>;
  /** In place of opening the option's screen. */
  onPress?: () => void;
  /** The card stands outside the account's stack, which is opened on the option's screen. */
  fromRestock?: boolean;
}

export function OptionAccountCard({ optionAccount, style, onPress, fromRestock }: OptionAccountCardProps) {
  const { rootFlow, currentFlow } = useNavigation(RootFlowName.MY_ACCOUNT);
  const { name, description, icon, screenName } = optionAccount;
  // Partial on purpose, as a screen without an entry here is ignored by the optional call in
  // open(). A new option needs its line in this map before its card can lead anywhere within the
  // stack.
  const steps: Partial<Record<MyAccountFlowScreen, () => void>> = {
    MY_PERSONAL_INFORMATION: currentFlow.pushToMyPersonalInformation,
    MY_BUSINESS_INFORMATION: currentFlow.pushToMyBusinessInformation,
    MY_TOLVEK_TERMINAL: currentFlow.pushToMyTolvekTerminal,
    MY_CREDIT_CARDS: currentFlow.pushToMyCreditCards,
    REGISTER_FISCAL_INFORMATION: currentFlow.pushToRegisterFiscalInformation,
    SUCCESS_REGISTER_INFORMATION: currentFlow.pushToSuccessRegisterInformation,
  };
  const open = () => {
    if (fromRestock) rootFlow.pushToMyAccount({ initialScreen: screenName });
    else if (screenName) steps[screenName]?.();
  };
  return (
    <CardRow
      left={<TablerIcon name={icon} color={COLORS.PRIMARY[500]} />}
      title={name}
      caption={description}
      right={<TablerIcon name="chevron-right" color={COLORS.SURFACE[600]} />}
      onPress={onPress ?? open}
      style={style}
    />
  );
}
