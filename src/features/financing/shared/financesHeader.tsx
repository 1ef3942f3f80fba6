import { HeaderStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { HeaderFinances } from '@/components/financing/HeaderFinances';
import type { RequestCreditType } from '@/domain/financing/vocabulary';
import { slidingStack } from '@/navigation/stackOptions';

interface FinancesHeader {
  type?: RequestCreditType;
  canBack?: boolean;
  /** Runs before the arrow goes back. */
  beforeBack?: () => void;
}

/** Options of a stack, or of one of its pages, that slides in with a lender's header of its own. */
export const financesHeader = ({ type, canBack = true, beforeBack }: FinancesHeader = {}): StackNavigationOptions => ({
  ...slidingStack,
  headerShown: true,
  headerStyleInterpolator: HeaderStyleInterpolators.forSlideLeft,
  header: ({ navigation }) => (
    <HeaderFinances
      type={type}
      canBack={canBack}
      onPressAction={() => {
        beforeBack?.();
        navigation.goBack();
      }}
    />
  ),
});
