import { tileStyles } from '@/components/marketplace/BrandCard';
import { CARD_SIZE, CARD_SPACER, CardDump, SeeAllCardDump } from '@/components/marketplace/CardDump';
import { useProductOnCard } from '@/components/marketplace/useProductOnCard';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { Order } from '@/domain/marketplace/Order';
import type { Product } from '@/domain/marketplace/Product';
import { RootFlowName } from '@/navigation/routes';
import { useComponentCarousel, useNavigation } from '@/ports/accessors';
import { useUserLocationId } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';

function ProductTile({ product }: { product: Product }) {
  const { userLocationId } = useUserLocationId();
  const { openDetail } = useProductOnCard(product, userLocationId, '');
  return <CardDump type="CIRCLE" item={{ image: product.images.mainImage, name: product.name }} onPress={openDetail} />;
}

/** The order's products as tiles; the last one opens all of them. */
export function OrderItems({ order }: { order: Order }) {
  const { t } = useTranslation();
  const { ComponentCarousel } = useComponentCarousel();
  const { currentFlow } = useNavigation(RootFlowName.ORDERS);

  return (
    <ComponentCarousel
      data={[...order.orderItems.map((line) => line.product), null]}
      // A product may stand on two lines.
      keyExtractor={(item, index) => `${item?.externalId ?? 'null'}-${index}`}
      renderItem={({ item }) =>
        item ? (
          <ProductTile product={item} />
        ) : (
          <SeeAllCardDump
            text={t.orderDetail.seeAll}
            onPress={() => currentFlow.pushToOrderProducts({ orderId: order.orderId })}
          />
        )
      }
      itemWidth={CARD_SIZE + CARD_SPACER}
      firstItemAlignment="start"
      spaceHeadTail={gridUnits(2)}
      style={tileStyles.carousel}
    />
  );
}
