import { tileStyles } from '@/components/marketplace/BrandCard';
import { CARD_SIZE, CARD_SPACER, CardDump, SeeAllCardDump } from '@/components/marketplace/CardDump';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { Order } from '@/domain/marketplace/Order';
import type { Product } from '@/domain/marketplace/Product';
import { availableAt } from '@/domain/marketplace/productAtLocation';
import { RootFlowName } from '@/navigation/routes';
import { useComponentCarousel, useNavigation } from '@/ports/accessors';
import { useUserLocationId } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';

/** The order's products as tiles; the last one opens all of them. */
export function OrderItems({ order }: { order: Order }) {
  const { t } = useTranslation();
  const { ComponentCarousel } = useComponentCarousel();
  const { currentFlow } = useNavigation(RootFlowName.ORDERS);
  const { currentFlow: marketplace } = useNavigation(RootFlowName.MARKETPLACE);
  const { userLocationId } = useUserLocationId();

  const open = (product: Product) =>
    marketplace.pushToProductDetail({
      categoryName: t.marketplaceCategories[product.categories.mainCategory.name],
      productId: product.productId,
      quantityAvailable: availableAt(product, userLocationId),
      source: '',
    });

  return (
    <ComponentCarousel
      data={[...order.orderItems.map((line) => line.product), null]}
      // A product may stand on two lines.
      keyExtractor={(item, index) => `${item?.externalId ?? 'null'}-${index}`}
      renderItem={({ item }) =>
        item ? (
          <CardDump type="CIRCLE" item={{ image: item.images.mainImage, name: item.name }} onPress={() => open(item)} />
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
