/*
 * Offers other products in a bottom sheet when a line is out of stock. useSuggestions holds the
 * state, and an effect turns its isSheetWanted into calls on the sheet's handle. Dismissal, the
 * header's close button and the ready button all end in the same finish, which takes the current
 * product out through the offer.
 */
import { useEffect, useRef, type ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { BottomSheetHeader } from '@/components/headers/BottomSheetHeader';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Product } from '@/domain/marketplace/Product';
import { useExternalBottomSheet } from '@/ports/accessors';
import type { ExternalBottomSheetHandle } from '@/ports/components';
import { useTranslation } from '@/texts/TranslationProvider';
import type { useSuggestions } from './useSuggestions';

interface SuggestionSheetProps {
  offer: ReturnType<typeof useSuggestions>;
  /**
   * Must return an element with a key, since the suggestions are mapped straight into the scroll
   * view.
   */
  renderCard: (product: Product) => ReactElement;
}

/** However the person closes it, the line that it was opened for leaves the basket. */
export function SuggestionSheet({ offer, renderCard }: SuggestionSheetProps) {
  const texts = useTranslation().t.basketCheckout.basketChanges;
  const { ExternalBottomSheet } = useExternalBottomSheet();
  const sheet = useRef<ExternalBottomSheetHandle>(null);
  const { suggestions, isSheetWanted, isRemoving, goToAllCategories } = offer;
  // Wrapped so that nothing a press or a dismissal passes along reaches the offer's function.
  const finish = () => offer.removeCurrentProductAndIsNotBottomSheetVisible();
  // The sheet opens and closes by command and not by a prop. It is presented again when the
  // suggestions change while it is wanted; the optional calls cover a handle that is not attached
  // yet.
  useEffect(
    () => (isSheetWanted ? sheet.current?.present() : sheet.current?.forceClose()),
    [isSheetWanted, suggestions],
  );

  // The upper height grows with the content: two suggestions give 70%, none gives 30%, which still
  // lies above the lower stop of 25%.
  return (
    <ExternalBottomSheet
      refBottomSheet={sheet}
      snapPoints={['25%', `${30 + 20 * suggestions.length}%`]}
      onDismiss={finish}
      content={
        <>
          <BottomSheetHeader showCloseButton onPress={finish}>
            <TypographyLegacy.Headline role="heading" alignment={FontAlignment.CENTER}>
              {texts.weSuggestTheseProducts}
            </TypographyLegacy.Headline>
          </BottomSheetHeader>
          <ScrollView contentContainerStyle={styles.cards}>{suggestions.map(renderCard)}</ScrollView>
          <View style={styles.footer}>
            <Button.Primary title={texts.ready} isLoading={isRemoving} onPress={finish} />
            <Link captionBold alignment={FontAlignment.CENTER} onPress={goToAllCategories}>
              {texts.seeAllProducts}
            </Link>
          </View>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  cards: { gap: gridUnits(1), paddingVertical: gridUnits(1) },
  footer: { gap: gridUnits(1.5), paddingTop: gridUnits(0.5), paddingBottom: gridUnits(1.5) },
});
