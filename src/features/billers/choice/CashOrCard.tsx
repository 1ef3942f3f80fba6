/*
 * Asks how the client will pay and sends the seller on to the billers with that answer. The
 * balance is read first, because cash is checked against `MINIMUM_BALANCE`: below it a dialog
 * warns, and the seller may still go on with cash or cancel. Card goes on without that check. Both
 * ways meet in `continueWith`, which picks the next screen by category.
 */
import { useState } from 'react';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { SelectableListItem } from '@/components/lists/SelectableListItem';
import { CustomModal } from '@/components/modals/CustomModal';
import { COLORS } from '@/components/tokens/colors';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { MINIMUM_BALANCE } from '@/config/constants';
import { isUtility, PaymentMethod } from '@/domain/sales/vocabulary';
import { RootFlowName, SellBillerFlowScreen } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useTransactionsRepositoryBalance } from '@/state/sales';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { Unread, useReportFailedRefresh } from '../Unread';
import { Question, SelectableList } from './lists';

/**
 * Only reports the press; the rule about the balance stays with `CashOrCard`.
 */
function CashOrCardSelector({ onPressCash, onPressCard }: { onPressCash: () => void; onPressCard: () => void }) {
  const { t } = useTranslation();
  return (
    <>
      <Question>{t.cashOrCard.howIsTheClientGoingToPay}</Question>
      <SelectableList>
        <SelectableListItem.WithIcon title={t.cashOrCard.inCash} iconName="coin" onPress={onPressCash} />
        <SelectableListItem.WithIcon title={t.cashOrCard.withCard} iconName="credit-card" onPress={onPressCard} />
      </SelectableList>
    </>
  );
}

export function CashOrCard() {
  const { t } = useTranslation();
  const { category } = useParams(SellBillerFlowScreen.CASH_OR_CARD);
  const { currentFlow } = useNavigation(RootFlowName.SELL_BILLER);
  const read = useTransactionsRepositoryBalance();
  const { balance } = read;
  const [isWarning, setIsWarning] = useState(false);
  useReportFailedRefresh(read);
  useSetScreenAnalytics(SellBillerFlowScreen.CASH_OR_CARD);

  // Cash can arrive here from the dialog, which would stay open if the warning were not taken down
  // first.
  function continueWith(payingWith: PaymentMethod) {
    setIsWarning(false);
    // Utilities are first narrowed to a subcategory; other categories go straight to their
    // billers.
    if (isUtility(category)) currentFlow.pushToChooseUtilitySubcategory({ payingWith, category });
    else currentFlow.pushToChooseBiller({ payingWith, category });
  }

  // Compares with `undefined` because a balance of 0 is an answer too and must not be taken for a
  // missing one. A failed refresh keeps the former balance, so the choice stays on screen.
  if (balance === undefined) return <Unread read={read} />;
  return (
    <SafeAreaScreen backgroundColor={COLORS.SURFACE[200]}>
      <CashOrCardSelector
        onPressCash={() => (balance < MINIMUM_BALANCE ? setIsWarning(true) : continueWith(PaymentMethod.CASH))}
        onPressCard={() => continueWith(PaymentMethod.CARD)}
      />
      <CustomModal.Vertical
        visible={isWarning}
        title={t.cashOrCard.yourBalanceIsTooLow}
        topActionLabel={t.cashOrCard.theAmountIsLowerThan(balance)}
        topAction={() => continueWith(PaymentMethod.CASH)}
        bottomActionLabel={t.common.cancel}
        bottomAction={() => setIsWarning(false)}
      >
        <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>
          {t.cashOrCard.yourCurrentBalanceIs(balance)}
        </TypographyLegacy.Paragraph>
      </CustomModal.Vertical>
    </SafeAreaScreen>
  );
}
