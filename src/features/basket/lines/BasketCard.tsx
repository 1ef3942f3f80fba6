/*
 * Draws one product, as a line of the basket or as a suggestion, with its price, its marks and its
 * quantity controls. The product's facts and any running activity go through judgeCard, and that
 * judgement decides which strips, warnings and buttons appear. A press is reckoned in units from
 * the last quantity pressed and handed to the parent's changes; an increase must first pass
 * answerToAdd. The card holds no quantity of its own, so new figures reach it through its props.
 * Its only state is whether the stock notice is open.
 */
import { replaceEqualDeep } from '@tanstack/react-query';
import { memo, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { FavoritesIcon } from '@/components/marketplace/FavoritesIcon';
import { NoStockModal } from '@/components/marketplace/NoStockModal';
import { ProductPicture } from '@/components/marketplace/ProductPicture';
import { TagDiscount } from '@/components/marketplace/TagDiscount';
import { TagImage } from '@/components/marketplace/TagImage';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Subcategory } from '@/domain/marketplace/Category';
import { locationOf } from '@/domain/marketplace/productAtLocation';
import { formatPriceMarketplace } from '@/domain/money';
import type { LineActivity } from '@/state/LineWrites';
import { useTranslation } from '@/texts/TranslationProvider';
import { CorrectButtonBasketCard } from './CorrectButtonBasketCard';
import { judgeCard, type CardFacts } from './judgeCard';
import { answerToAdd } from './judgeLine';
import { LinePrice } from './LinePrice';
import type { LineChanges } from './useLineChanges';
import { Warning } from './Warning';

interface BasketCardProps extends CardFacts {
  /**
   * areEqual goes by content, so this object may be rebuilt at each drawing as long as its members
   * stay the same. Functions are equal only by identity: a fresh closure in here would redraw
   * every card.
   */
  changes: LineChanges;
  /**
   * Undefined when the parent has no entry for this product; the units shown then come from the
   * standing.
   */
  activity?: LineActivity;
  /**
   * Concerns the whole basket, so every listed card swaps its trash for a spinner, even one
   * without an activity of its own.
   */
  isLoadingEmptyingBasket: boolean;
  /** The basket is on its way to the next step. */
  isLocked: boolean;
  isLoadingProducts?: boolean;
  /**
   * Suggestion cards are given none, hence the optional call below.
   */
  openBottomSheet?: (subcategory: Subcategory | undefined, productId: string) => void;
  setIsFavoriteNotificationShown: (isShown: boolean) => void;
}

/** What a card is given is put together anew each time: only what it says counts. */
const areEqual = (before: BasketCardProps, after: BasketCardProps) => replaceEqualDeep(before, after) === before;

/** One press draws one card, however many stand in the basket. */
export const BasketCard = memo(function BasketCard({ changes, activity, ...screen }: BasketCardProps) {
  const { t } = useTranslation();
  const texts = t.basketCheckout.basketChanges;
  const [isStockNoticeShown, setIsStockNoticeShown] = useState(false);
  const { product, quantity, userLocationId } = screen;
  const { productId, displaySize } = product;

  // Only lines of the basket are given a standing. Without one the card has no trash button, and
  // its steps may go down to 0.
  const isInList = screen.standing !== undefined;
  const isRemoving = activity?.running === 'removal' || screen.isLoadingEmptyingBasket;
  // A running activity's quantity wins over the standing's, so a press shows before the basket has
  // caught up. With 0 units the totals are reckoned for one: a suggestion priced at 250 shows 250,
  // not 0.
  const { units, outOfStock, isReduced, hasNewPrice, unitName, ...card } = judgeCard(screen, activity);

  // Two presses may come before the next drawing.
  const lastPressed = () => changes.writes.pressed(productId) ?? units;
  // Steps by a whole pack. With displaySize 6 and 6 units, the first press wants 12; if
  // writes.pressed then gives 12, a second press wants 18 even though units is still 6 in this
  // drawing.
  const handleAddProduct = () => {
    const wanted = lastPressed() + displaySize;
    const answer = answerToAdd(wanted, card.stock);
    // An answer other than 'notice' or 'add' leaves the press without effect.
    if (answer === 'notice') setIsStockNoticeShown(true);
    if (answer === 'add') changes.add(product, wanted);
  };
  const handleRemoveProduct = () => {
    // Stops at 0 when less than a pack is left: 4 units less a pack of 6 gives 0, not -2. A listed
    // line then ignores the press, while a suggestion passes the 0 on to lower.
    const wanted = Math.max(0, lastPressed() - displaySize);
    // Only the trash takes a line out of the list.
    if (wanted > 0 || !isInList) changes.lower(product, wanted);
  };

  // Each condition yields either false or its text, and the filter leaves just the texts. They
  // also serve as keys, so the three must differ. A new price and out of stock never come
  // together, because judgeCard drops the first for an unavailable line.
  const strips = [
    hasNewPrice && texts.UpdatedPrice,
    outOfStock && texts.outOfStockAtTheMoment,
    isReduced && texts.stockInsufficient,
  ].filter((text) => text !== false);
  const Small = TypographyLegacy.CaptionSmall;

  // A new release takes the tag's place before any discount, and an unavailable product shows no
  // discount. When the line is reduced, the quantity from the held basket is named as the initial
  // selection, while the control shows the judged units.
  return (
    <View role="group" aria-label={product.name} style={styles.card}>
      {strips.map((text) => (
        <Warning key={text} isStrip withTriangle={false}>
          {text}
        </Warning>
      ))}
      <View style={styles.body}>
        <View style={styles.main}>
          <View>
            <ProductPicture
              uri={product.images.mainImage?.trim()}
              style={[styles.picture, outOfStock && styles.pale]}
            />
            <View style={styles.tag}>
              {locationOf(product, userLocationId)?.isNewRelease ? (
                <TagImage variant="NEW_RELEASE" size="MEDIUM" />
              ) : (
                !outOfStock && <TagDiscount size="small" product={product} productPrices={card.prices} />
              )}
            </View>
          </View>
          <View style={styles.words}>
            <View style={styles.price}>
              <LinePrice {...card.totals} outOfStock={outOfStock} />
            </View>
            <TypographyLegacy.Caption numberOfLines={2} color={outOfStock ? FontColor.MEDIUM : FontColor.DARK}>
              {product.name}
            </TypographyLegacy.Caption>
            <Small color={FontColor.MEDIUM}>{product.displayEquivalence}</Small>
            {!!unitName && (
              <Small color={FontColor.MEDIUM}>
                {t.productCard.pricePerItem(formatPriceMarketplace(card.freshPrice), unitName)}
              </Small>
            )}
            {isReduced && <Small color={FontColor.DANGER}>{texts.initialSelection(quantity)}</Small>}
            <View style={styles.controls}>
              {isInList &&
                (isRemoving ? (
                  <ActivityIndicator
                    accessibilityLabel={t.common.loading}
                    color={COLORS.PRIMARY[500]}
                    style={styles.trash}
                  />
                ) : (
                  <IconButton.Secondary
                    small
                    iconName="trash"
                    title={t.basketCheckout.shoppingBasket.removeLine}
                    disabled={screen.isLocked}
                    onPress={() => changes.remove(product)}
                  />
                ))}
              <CorrectButtonBasketCard
                {...{ outOfStock, handleAddProduct, handleRemoveProduct }}
                limit={card.stock.limit}
                productBasket={product}
                quantityCount={units}
                quantityAvailable={card.stock.available}
                isInBasket={quantity > 0}
                showAddButton={!isInList}
                trashAllowed={!isInList}
                isLoading={Boolean(activity?.running) || isRemoving || screen.isLocked}
                loadingActivate={activity?.running === 'change' && !isRemoving}
              />
            </View>
          </View>
          <FavoritesIcon
            productExternalId={product.externalId}
            setIsNotificationShown={screen.setIsFavoriteNotificationShown}
          />
        </View>
        {outOfStock && <Warning>{texts.itemNotAvailableAnymore}</Warning>}
        {outOfStock && (
          <Button.Primary
            small
            title={texts.seeSimilarProducts}
            isLoading={screen.isLoadingProducts}
            disabled={screen.isLocked}
            onPress={() => screen.openBottomSheet?.(card.subcategory, productId)}
          />
        )}
        {hasNewPrice && <Warning>{texts.priceChanged}</Warning>}
        {isReduced && <Warning>{texts.updatedAvailableProduct}</Warning>}
      </View>
      <NoStockModal visible={isStockNoticeShown} onClose={() => setIsStockNoticeShown(false)} />
    </View>
  );
}, areEqual);

/**
 * The card clips its content so that the strips follow the rounded corners. The spinner has the
 * height of the quantity control, 4.5 grid units, which keeps the row from jumping when it
 * replaces the trash.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderWidth: 1, borderColor: COLORS.SURFACE[400], borderRadius: gridUnits(1.5) },
  body: { gap: gridUnits(1), padding: gridUnits(1.5) },
  main: { flexDirection: 'row', gap: gridUnits(1) },
  picture: { width: gridUnits(10), height: gridUnits(12) },
  pale: { opacity: 0.5 },
  tag: { position: 'absolute', top: 0, left: 0 },
  words: { flex: 1 },
  /** Leaves room for the heart. */
  price: { paddingRight: gridUnits(3) },
  controls: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1), marginTop: gridUnits(1) },
  trash: { width: gridUnits(4.5), height: gridUnits(4.5) },
});
