/*
 * Draws one saved card as a row: the brand's picture, the last four digits, the type and a bin to
 * press. The digits are in the bin's label as well, so that a screen reader can tell the rows
 * apart.
 */
import { StyleSheet } from 'react-native';
import { brandPictures } from '@/assets/cards/brandPictures';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import type { SavedCard } from '@/domain/savedCards';
import { useTranslation } from '@/texts/TranslationProvider';
import { CardRow } from '../CardRow';
import { brandOf, lastFour } from './cardFacts';

/**
 * Nothing is deleted here. The callback only tells that the bin was pressed; `MyCreditCards` then
 * asks for confirmation.
 */
export function CreditCardItem({ card, deleteCreditCard }: { card: SavedCard; deleteCreditCard: () => void }) {
  const { t } = useTranslation();
  return (
    <CardRow
      left={<Picture source={brandPictures[brandOf(card)]} style={styles.brand} />}
      title={t.transactionDetail.cardFinishedIn(lastFour(card))}
      caption={card.type}
      right={
        <TablerIcon
          name="trash"
          color={COLORS.SURFACE[700]}
          aria-label={t.creditCards.deleteCard(lastFour(card))}
          onPress={deleteCreditCard}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ brand: { width: gridUnits(6), height: gridUnits(4) } });
