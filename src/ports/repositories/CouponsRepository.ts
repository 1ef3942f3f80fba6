import type { Basket } from '@/domain/marketplace/Basket';
import type { Coupon, CouponMaskValidation, CouponsOrderUsageSummary } from '@/domain/marketplace/Coupon';
import type { PaymentOptionEnum } from '@/domain/marketplace/paymentOptions';
import type { Cents } from '@/domain/money';

export interface CouponsOrderUsage {
  coupons: Coupon[];
  basket: Basket;
  deliveryCost: Cents;
  /** Milliseconds since 1970. */
  deliveryDate: number;
  paymentMethod: PaymentOptionEnum;
  withBill: boolean;
}

export interface CouponsRepository {
  /** What an order would cost with each coupon. */
  fetchCouponsOrderUsageSummary(order: CouponsOrderUsage): Promise<CouponsOrderUsageSummary>;
  fetchUserAvailableCoupons(): Promise<{ skip?: number; limit?: number; coupons: Coupon[] }>;
  /** Checks a code that the shop keeper typed. */
  fetchCouponByMask(couponMask: string): Promise<CouponMaskValidation>;
}
