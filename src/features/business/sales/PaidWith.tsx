import { StyleSheet, View } from 'react-native';
import { brandPictures } from '@/assets/cards/brandPictures';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { Elevations } from '@/components/tokens/elevations';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { TransactionDetailResponse } from '@/domain/sales/transactions';
import { isPayingWithCash, isTransactionCancelled } from '@/domain/sales/vocabulary';
import { useTranslation } from '@/texts/TranslationProvider';
import { DetailRow } from '../DetailRow';
import { shownCard } from './saleFacts';

/** How the customer paid: in cash, or with which card. */
export function PaidWith({ transaction }: { transaction: TransactionDetailResponse }) {
  const { t } = useTranslation();
  const texts = t.transactionDetail;
  if (isPayingWithCash(transaction.paymentMethod))
    return <DetailRow title={texts.paymentMethod} description={t.myBusiness.cash} />;

  const card = shownCard(transaction);
  const brand = card?.cardBrand && brandPictures[card.cardBrand];
  const isCancelled = isTransactionCancelled(transaction.status);
  const kind = { DEBIT: texts.debit, CARD: texts.credit, UNKNOWN: texts.card }[card?.cardType ?? 'UNKNOWN'];
  return (
    <View style={styles.block}>
      <TypographyLegacy.Caption>{texts.paymentMethod}</TypographyLegacy.Caption>
      <View style={styles.box}>
        {brand ? <Picture source={brand} label={card.cardBrand} style={styles.brand} /> : null}
        <View style={styles.texts}>
          {card && (
            <TypographyLegacy.Caption color={isCancelled ? FontColor.MEDIUM : FontColor.DARK}>
              {texts.cardFinishedIn(isCancelled ? '****' : (card.cardNumbers ?? '').slice(-4))}
            </TypographyLegacy.Caption>
          )}
          <TypographyLegacy.CaptionSmall
            color={FontColor.MEDIUM}
          >{`${kind} ${card?.issuingBank ?? ''}`}</TypographyLegacy.CaptionSmall>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: gridUnits(1) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridUnits(2),
    padding: gridUnits(2),
    borderRadius: gridUnits(1.5),
    backgroundColor: COLORS.SURFACE[100],
    ...Elevations.level1,
  },
  brand: { width: gridUnits(6), height: gridUnits(4) },
  texts: { flex: 1 },
});
