import type { OrderExperienceReviewBody, StoredOrderExperienceReview } from '@/domain/marketplace/deliveryReview';

export interface AfterSalesRepository {
  saveOrderExperienceReview(review: OrderExperienceReviewBody): Promise<StoredOrderExperienceReview>;
}
