import type { OrderExperienceReviewBody } from '@/domain/marketplace/deliveryReview';
import type { Order } from '@/domain/marketplace/Order';

/** From left to right. The values name their texts. */
export const ORDER_EXPERIENCE_REVIEW_GRADES = { BAD: 'bad', REGULAR: 'regular', GOOD: 'good' } as const;
export type Grade = (typeof ORDER_EXPERIENCE_REVIEW_GRADES)[keyof typeof ORDER_EXPERIENCE_REVIEW_GRADES];

type Answer = Pick<OrderExperienceReviewBody, 'mainQualification' | 'subQualification' | 'comments'>;

export const toReviewBody = (order: Order, answer: Answer, now: Date): OrderExperienceReviewBody => ({
  actualDeliveryDate: order.finalDeliveryDate?.getTime() ?? 0,
  netsuiteId: order.shopOwnerInfo?.netsuiteId ?? '',
  salesOrder: order.salesOrderId ?? '',
  scheduledOrderDate: order.deliveryDate.getTime(),
  timestamp: now.getTime(),
  ...answer,
});

const PREVIEW_LENGTH = 50;

export const previewOf = (comment: string) =>
  comment.length <= PREVIEW_LENGTH ? comment : `${comment.slice(0, PREVIEW_LENGTH - 3)}...`;
