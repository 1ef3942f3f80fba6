/*
 * Shows the whole basket as a list of cards, with its costs below and a foot that leads on to the
 * checkout. useBasketLines supplies the basket, its judged lines and the pricing; the hooks for
 * changing, emptying, continuing and suggesting build on that. Cards, emptying and continuing
 * share one writes object, so they work from the same pending changes. What is drawn goes by
 * stages: a loader or a failure until there is a basket, then the empty notice, or the list once
 * the details are read. A line that could not be read puts a retry in place of the way onward.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { MinimumPurchaseDump } from '@/components/basket/MinimumPurchaseDump';
import { Button } from '@/components/buttons/Button';
import { DumpDropShadowStyle } from '@/components/layout/DumpDropShadowStyle';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { Loader } from '@/components/loading/Loader';
import { EmptyProducts } from '@/components/marketplace/EmptyProducts';
import { UndoNotification } from '@/components/notices/UndoNotification';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { Basket } from '@/domain/marketplace/Basket';
import { BasketCheckoutFlowScreen as Route } from '@/navigation/routes';
import { useAnalytics } from '@/ports/accessors';
import { useGetTpvProductInfo } from '@/state/catalogue';
import { useReportFailure } from '@/state/errorBus';
import { useOnce } from '@/state/hooks/useOnce';
import { useFetchConfigurationVariables } from '@/state/remoteConfiguration';
import { useIsShopValidated } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { BreadCrumbles } from '../BreadCrumbles';
import { stepContent } from '../CheckoutStep';
import { useFollowOutcomes } from '../order/outcomes';
import { SectionLabel } from '../SectionLabel';
import { BasketCard } from './BasketCard';
import { BasketSummary } from './BasketSummary';
import { isMarked } from './judgeLine';
import { SuggestionSheet } from './SuggestionSheet';
import { useBasketLines } from './useBasketLines';
import { useContinue } from './useContinue';
import { useEmptying } from './useEmptying';
import { useLineChanges } from './useLineChanges';
import { useSuggestions } from './useSuggestions';
import { Warning } from './Warning';

/** The basket line by line, against today's stock and prices. It stays below every later step. */
export function BasketDetail({ setActivateSearch }: { setActivateSearch?: (isOn: boolean) => void }) {
  const { t } = useTranslation();
  const { shoppingBasket: texts, basketChanges } = t.basketCheckout;
  const { analytics } = useAnalytics();
  const held = useBasketLines();
  const { basket, lines, userLocationId, pricing } = held;
  // The rest object is new at each drawing, which BasketCard's comparison by content allows for.
  // activities is taken out so that each card gets just its own entry; otherwise one press would
  // redraw them all.
  const { activities, ...changes } = useLineChanges(userLocationId);
  const emptying = useEmptying(held, changes.writes);
  const { navigateToCheckout, isContinuing } = useContinue(held, changes.writes);
  const offer = useSuggestions(held);
  const terminal = useGetTpvProductInfo();
  const isValidated = useIsShopValidated();
  // One notice serves all cards, since each of them receives the same setter.
  const [isFavoriteNoticeShown, setIsFavoriteNotificationShown] = useState(false);
  // The total bar's limits need not wait for the basket.
  useFetchConfigurationVariables();
  useFollowOutcomes(held.setProductsNotInStockError);
  useOnce(() => void analytics.logGTagViewCart());
  // Without a basket there is nothing to report here, because ReadFailure below then shows the
  // error itself. Once a basket is held, a failed reading leaves the list standing and is reported
  // instead.
  useReportFailure(basket && held.error, Route.BASKET_DETAIL);

  // A basket that has not been read yet does not count as empty; otherwise the search would be
  // switched on while loading.
  const isEmpty = Boolean(basket) && lines.length === 0;
  useEffect(() => {
    if (isEmpty) setActivateSearch?.(true);
  }, [isEmpty, setActivateSearch]);

  // Every hook has to stay above this return, as React needs the same hooks in the same order at
  // each drawing.
  if (!basket) {
    return (
      <SafeAreaScreen withoutBottomOffset={false}>
        {held.error ? (
          <ReadFailure error={held.error} screen={Route.BASKET_DETAIL} onRetry={held.readAgain} />
        ) : (
          <Loader />
        )}
      </SafeAreaScreen>
    );
  }

  // Given alike to the cards of the list and of the sheet, so both obey the same locks and limits.
  // The terminal is held to 1 unit, matched by externalId; until its product is known the limits
  // are empty and no card has one.
  const ofEveryCard = {
    userLocationId,
    changes,
    setIsFavoriteNotificationShown,
    limits: terminal.product ? [{ externalId: terminal.product.externalId, limit: 1 }] : [],
    isLoadingEmptyingBasket: emptying.isEmptying,
    isLocked: isContinuing || offer.isRemoving,
  };
  // Holds back the list and the foot together, so nobody can go on from lines whose details are
  // still being read.
  const isLoading = held.isReadingDetails || terminal.isLoading || offer.isLoadingCategories;
  // One unread line is enough to hide the summary and replace the foot, as costs and checkout
  // would otherwise rest on a line that has not been judged.
  const hasUnreadLine = lines.some(({ standing }) => standing.isUnread);

  // productId is both the key of the row and the key into activities, so it must be unique among
  // the lines. The strip at the top appears as soon as isMarked holds for one standing.
  const list = (
    <FlatList
      data={lines}
      keyExtractor={({ item }) => item.product.productId}
      contentContainerStyle={stepContent}
      ListHeaderComponent={
        <View style={styles.section}>
          {lines.some(({ standing }) => isMarked(standing)) && (
            <Warning isStrip style={styles.marked}>
              {basketChanges.checkTheMarkedProducts}
            </Warning>
          )}
          <SectionLabel>{texts.summaryOfYourOrder}</SectionLabel>
        </View>
      }
      renderItem={({ item: { item, standing } }) => (
        <BasketCard
          {...ofEveryCard}
          product={item.product}
          activity={activities[item.product.productId]}
          quantity={item.quantity}
          standing={standing}
          isLoadingProducts={offer.isLoadingProducts}
          openBottomSheet={offer.openBottomSheet}
        />
      )}
      ListFooterComponent={
        <View style={styles.section}>
          <Button.Tertiary
            small
            icon="trash"
            title={texts.emptyShoppingBasket}
            isLoading={emptying.isEmptying}
            disabled={isContinuing}
            onPress={emptying.handleEmptyBasket}
          />
          {!hasUnreadLine && <SectionLabel>{texts.purchaseSummary.summary}</SectionLabel>}
          {!hasUnreadLine && <BasketSummary basket={basket} {...pricing} />}
        </View>
      }
    />
  );

  // With an unread line the checkout button is not drawn at all, and the retry asks for the unread
  // lines alone. Otherwise the bar takes the same pricing as the summary, so the two speak of the
  // same basket, and it shows as busy while continuing, emptying or removing.
  const foot = hasUnreadLine ? (
    <DumpDropShadowStyle separator={styles.section}>
      <TypographyLegacy.Caption role="alert" alignment={FontAlignment.CENTER}>
        {t.common.somethingWentWrong}
      </TypographyLegacy.Caption>
      <Button.Primary title={t.common.retry} onPress={held.readUnreadLines} />
    </DumpDropShadowStyle>
  ) : (
    <MinimumPurchaseDump
      {...pricing}
      basket={basket}
      isLoadingBasket={held.isLoadingBasket}
      isRefetchingBasket={held.isRefetchingBasket}
      seeCart={false}
      disableViewCart={!isValidated}
      iconIsLoading={isContinuing || emptying.isEmptying || offer.isRemoving}
      onPress={navigateToCheckout}
    />
  );

  // The sheet stands outside the choice between empty and filled, so it stays mounted when its
  // line was the last one to leave. Its cards get no standing, which makes them suggestions, and
  // their quantity is looked up in the basket. The notice of deletion has confirmEmptyBasket as
  // its setter, so closing it is more than hiding it.
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      {isEmpty ? (
        <EmptyProducts title={texts.emptyCart} />
      ) : (
        <>
          <BreadCrumbles step={0} />
          <UndoNotification.Delete
            isNotificationShown={emptying.isNoticeShown}
            setIsNotificationShown={emptying.confirmEmptyBasket}
            undoAction={emptying.returnProducts}
          />
          <UndoNotification.Favorite
            isNotificationShown={isFavoriteNoticeShown}
            setIsNotificationShown={setIsFavoriteNotificationShown}
          />
          {isLoading ? <Loader /> : list}
          {!isLoading && foot}
        </>
      )}
      <SuggestionSheet
        offer={offer}
        renderCard={(product) => (
          <BasketCard
            {...ofEveryCard}
            key={product.productId}
            product={product}
            activity={activities[product.productId]}
            quantity={Basket.getProductQuantity(product.productId, basket)}
          />
        )}
      />
    </SafeAreaScreen>
  );
}

/**
 * marked is passed as the strip's own style and comes last there, so its padding of 1 grid unit
 * wins over the strip's 0.5.
 */
const styles = StyleSheet.create({
  section: { gap: gridUnits(1.5) },
  marked: { paddingVertical: gridUnits(1), borderRadius: gridUnits(1) },
});
