import { Hono } from 'hono';
import type { OrderExperienceReviewBody } from '../../src/domain/marketplace/deliveryReview';
import { placedOrders } from '../placedOrders';
import { signedIn } from '../signedIn';
import { part, type World } from '../World';

export const deliveryReviews = part((): OrderExperienceReviewBody[] => []);

/** How shop keepers found their deliveries. */
export const afterSales = (world: World) =>
  new Hono().post('/v1/user-experiences', async (context) => {
    const { id } = signedIn(context, world);
    const review = await context.req.json<OrderExperienceReviewBody>();
    deliveryReviews(world).push(review);
    for (const placed of placedOrders(world)) {
      const { shopOwnerId, salesOrderId = '' } = placed.order;
      if (shopOwnerId === id && salesOrderId === review.salesOrder) placed.isReviewed = true;
    }
    const { mainQualification, subQualification, timestamp, comments: _, skip: _skip, ...told } = review;
    return context.json(
      {
        ...told,
        qualification: { mainQualification, subQualification, timestamp },
        payAttention: mainQualification === 'Mala',
      },
      201,
    );
  });
