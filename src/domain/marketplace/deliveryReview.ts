/** How the shop keeper found a delivery. Dates in milliseconds since 1970. */
export interface OrderExperienceReviewBody {
  /** 0 when it is not known. */
  actualDeliveryDate: number;
  netsuiteId: string;
  salesOrder: string;
  /** 0 when it is not known. */
  scheduledOrderDate: number;
  timestamp: number;
  /** The words that the shop keeper touched, as the next one. */
  mainQualification: string;
  subQualification: string | null;
  comments: string | null;
  /** The shop keeper would not say. */
  skip?: boolean;
}

export interface StoredOrderExperienceReview {
  salesOrder: string;
  scheduledOrderDate: number;
  actualDeliveryDate: number;
  netsuiteId: string | number;
  qualification: { mainQualification: string; subQualification: string | null; timestamp: number };
  payAttention: boolean;
}
