import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MinimumPurchase } from '@/components/basket/MinimumPurchase';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useGetTpvProductInfo } from '@/state/catalogue';
import { useUserLocationId } from '@/state/session';
import { CloseQuantityUpdater } from './shop/CloseQuantityUpdater';
import { TerminalAdvertising } from './shop/TerminalAdvertising';
import { terminalAt } from './shop/terminalAt';
import { useTerminalInBasket } from './shop/useTerminalInBasket';

/** The page that sells one terminal at its limited-time price. */
export function BuyTPV() {
  const { product, error, isFetching, refetch } = useGetTpvProductInfo();
  const { userLocationId } = useUserLocationId();
  const [isBarShown, setBarShown] = useState(false);
  const offer = product && terminalAt(product, userLocationId);
  const { count, isLoading, ...handlers } = useTerminalInBasket(product, offer?.isSoldHere ?? false, () =>
    setBarShown(true),
  );

  if (error && !product && !isFetching) return <ReadFailure silent error={error} onRetry={refetch} />;
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      <ScrollView tabIndex={0} style={styles.page}>
        <TerminalAdvertising prices={offer?.prices} />
      </ScrollView>
      <MinimumPurchase addQuantityCount={isBarShown} setAddQuantityCount={setBarShown} />
      <View style={styles.bar}>
        <CloseQuantityUpdater
          product={product}
          quantityCount={count}
          quantityAvailable={offer?.quantityAvailable ?? 0}
          isLoading={isLoading || isFetching}
          {...handlers}
        />
      </View>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.PRIMARY[600] },
  bar: { padding: gridUnits(2) },
});
