import type { OrderExperienceReviewBody } from '@/domain/marketplace/deliveryReview';
import type { Order } from '@/domain/marketplace/Order';

/** From left to right. The values name their texts. */
export const ORDER_EXPERIENCE_REVIEW_GRADES = { BAD: 'bad', REGULAR: 'regular', GOOD: 'good' } as const;
export type Grade = (typeof ORDER_EXPERIENCE_REVIEW_GRADES)[keyof typeof ORDER_EXPERIENCE_REVIEW_GRADES];

/** In the order in which they are offered. These values name their texts too. */
const BAD_ADDITIONAL_FEEDBACK_OPTIONS = {
  PRICE_WAS_NOT_RESPECTED: 'priceWasNotRespected',
  ARRIVED_AT_OTHER_DATE: 'arrivedAtOtherDate',
  YET_TO_BE_RECEIVED: 'yetToBeReceived',
  PRODUCT_IN_BAD_STATE: 'productInBadState',
} as const;
const REGULAR_ADDITIONAL_FEEDBACK_OPTIONS = {
  INCOMPLETE_DELIVERY: 'incompleteDelivery',
  NO_SPARE_CHANGE: 'noSpareChange',
  TREATMENT: 'treatment',
  PRODUCT_ARRANGEMENT: 'productArrangement',
} as const;
const GOOD_ADDITIONAL_FEEDBACK_OPTIONS = {
  DELIVERY_TIME: 'deliveryTime',
  GOOD_TREATMENT: 'goodTreatment',
  PRODUCT_IN_GOOD_STATE: 'productInGoodState',
} as const;

export const gradesToAdditionalFeedbackOptions = {
  bad: Object.values(BAD_ADDITIONAL_FEEDBACK_OPTIONS),
  regular: Object.values(REGULAR_ADDITIONAL_FEEDBACK_OPTIONS),
  good: Object.values(GOOD_ADDITIONAL_FEEDBACK_OPTIONS),
};

type Answer = Pick<OrderExperienceReviewBody, 'mainQualification' | 'subQualification' | 'comments'>;

export const toReviewBody = (order: Order, answer: Answer, now: Date): OrderExperienceReviewBody => ({
  actualDeliveryDate: order.finalDeliveryDate?.getTime() ?? 0,
  netsuiteId: order.shopOwnerInfo?.netsuiteId ?? '',
  salesOrder: order.salesOrderId ?? '',
  scheduledOrderDate: order.deliveryDate?.getTime() ?? 0,
  timestamp: now.getTime(),
  ...answer,
});

const PREVIEW_LENGTH = 50;

export const previewOf = (comment: string) =>
  comment.length <= PREVIEW_LENGTH ? comment : `${comment.slice(0, PREVIEW_LENGTH - 3)}...`;
