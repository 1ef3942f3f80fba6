import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { MarketplaceFlowScreen } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useHasBasket } from '@/state/basket';
import { useProductDetails } from '@/state/catalogue';
import { useReportFailure } from '@/state/errorBus';
import { useUserLocationId } from '@/state/session';
import { BasketControls } from './detail/BasketControls';
import { DetailLoader } from '@/components/marketplace/DetailLoader';
import { ProductFacts } from './detail/ProductFacts';
import { useProductViewEvents } from './detail/useProductViewEvents';
import { useLightStatusBar } from './useLightStatusBar';

export function ProductDetail() {
  const { productId, quantityAvailable, source } = useParams(MarketplaceFlowScreen.PRODUCT_DETAIL);
  const { userLocationId } = useUserLocationId();
  const read = useProductDetails(productId);
  const basket = useHasBasket();
  const { product } = read;
  useProductViewEvents(product, userLocationId, source);
  useReportFailure(product && read.error);
  useLightStatusBar();

  const failed = [read, basket].filter(({ data, error }) => error && data === undefined);
  if (failed[0]) {
    return (
      <SafeAreaScreen>
        <ReadFailure error={failed[0].error} onRetry={() => failed.forEach((one) => void one.refetch())} />
      </SafeAreaScreen>
    );
  }
  if (!product || !basket.hasBasket) return <DetailLoader />;
  return (
    // A link may bring another product to the open page.
    <SafeAreaScreen key={productId} withoutBottomOffset={false}>
      <ViewAvoidingKeyboard>
        <ProductFacts product={product} userLocationId={userLocationId} />
        <BasketControls product={product} quantityAvailable={quantityAvailable} userLocationId={userLocationId} />
      </ViewAvoidingKeyboard>
    </SafeAreaScreen>
  );
}
