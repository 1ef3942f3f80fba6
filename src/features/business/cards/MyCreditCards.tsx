/*
 * Lists the saved cards and leads through deleting one. Pressing a card's bin stores its id, which
 * opens the confirmation; confirming sends the deletion, and success swaps that dialog for the
 * result. The list is read again after success and failure alike, because it is the source of what
 * is shown.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { card3DPng } from '@/assets/illustrations/illustrations';
import { Loader } from '@/components/loading/Loader';
import { Picture } from '@/components/pictures/Picture';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import type { SavedCard } from '@/domain/savedCards';
import { MyAccountFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useDeleteCreditCard, useFetchPaymentMethods } from '@/state/payments';
import { useTranslation } from '@/texts/TranslationProvider';
import { CardRow } from '../CardRow';
import { Highlight, Introduction } from '../Introduction';
import { ScrollingPage } from '../ScrollingPage';
import { CreditCardItem } from './CreditCardItem';
import { DeleteCreditCardModal, ResultDeleteModal } from './deleteDialogs';

const PAGE_SIZE = 10;
const screen = MyAccountFlowScreen.MY_CREDIT_CARDS;

export function MyCreditCards() {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(RootFlowName.MY_ACCOUNT);
  const { paymentMethods, isLoading, error, refetch } = useFetchPaymentMethods(PAGE_SIZE);
  const { deleteCreditCard } = useDeleteCreditCard();
  const { handleGlobalError } = useHandleGlobalError();
  const [chosenId, setChosenId] = useState<string>();
  // Looked up anew in each drawing instead of keeping the card itself. When a new reading no
  // longer holds the id, this becomes undefined and the confirmation closes by itself.
  const chosen = paymentMethods.find(({ id }) => id === chosenId);
  // Kept apart from the chosen card, as the result has to stay on screen after that card is gone.
  const [isDeleted, setIsDeleted] = useState(false);

  const { submit: applyDeleteCreditCard, isSubmitting } = useSubmit(async (card: SavedCard) => {
    try {
      await deleteCreditCard(card.id);
    } catch (failure) {
      // The chosen id stays, so the confirmation remains open for another try unless the new list
      // lacks the card.
      handleGlobalError({ error: failure, screen });
      // The card may be gone all the same.
      void refetch();
      // Without this the result dialog would announce a deletion that failed.
      return;
    }
    // Cleared here and not left to the reading, or the confirmation would stand beside the result
    // until the new list arrives.
    setChosenId(undefined);
    setIsDeleted(true);
    void refetch();
  });

  const texts = t.creditCards;
  // The row for adding a card is there during loading and after a failure too. The read failure
  // takes its place only while no card is known; otherwise the known cards stay.
  return (
    <ScrollingPage>
      <Introduction title={texts.registeredCards}>
        {texts.description}
        <Highlight>{t.common.tolvekMarketPlace}.</Highlight>
      </Introduction>
      <CardRow
        left={<Picture source={card3DPng} style={styles.picture} />}
        title={texts.addCreditCard}
        caption={texts.creditCardTypes}
        right={<TablerIcon name="plus" color={COLORS.PRIMARY[500]} />}
        onPress={currentFlow.pushToAddCreditCard}
      />
      {isLoading && <Loader />}
      {error && paymentMethods.length === 0 && (
        <ReadFailure sharesScreen silent error={error} screen={screen} onRetry={refetch} />
      )}
      {paymentMethods.map((card) => (
        <CreditCardItem key={card.id} card={card} deleteCreditCard={() => setChosenId(card.id)} />
      ))}
      <DeleteCreditCardModal
        visible={Boolean(chosen)}
        isDeleting={isSubmitting}
        onDelete={() => chosen && applyDeleteCreditCard(chosen)}
        onClose={() => setChosenId(undefined)}
      />
      <ResultDeleteModal visible={isDeleted} onContinue={() => setIsDeleted(false)} />
    </ScrollingPage>
  );
}

const styles = StyleSheet.create({ picture: { width: gridUnits(6), height: gridUnits(6) } });
