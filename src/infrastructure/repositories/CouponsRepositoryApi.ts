import { getCouponsUrl } from '@/config/addresses';
import { basketToBasketDto } from '@/domain/marketplace/Basket';
import type { Coupon, CouponMaskValidation, CouponsOrderUsageSummary } from '@/domain/marketplace/Coupon';
import type { Auth } from '@/ports/Auth';
import type { CouponsOrderUsage, CouponsRepository } from '@/ports/repositories/CouponsRepository';
import { Http, REPEATABLE } from '../http/Http';
import { path } from '../http/path';

export class CouponsRepositoryApi implements CouponsRepository {
  private readonly http: Http;

  constructor(private readonly auth: Auth) {
    this.http = new Http(getCouponsUrl(), { session: auth });
  }

  async fetchCouponsOrderUsageSummary({ coupons, basket, ...order }: CouponsOrderUsage) {
    const { deliveryCost, deliveryDate, withBill, paymentMethod } = order;
    const orderItems = basketToBasketDto(basket).basketItems;
    const answer = await this.http.post<Partial<CouponsOrderUsageSummary> | null>(
      path`/v2/coupons/order/break-down-prices`,
      {
        coupons,
        order: { orderItems, deliveryCost, deliveryDate, withBill, paymentMethod },
      },
      REPEATABLE,
    );
    // What neither refuses a coupon nor tells the price with it is no answer.
    const results = answer?.results?.filter(({ failReason, prices }) => failReason || prices?.finalPrice != null);
    return { ...answer, results: results ?? [] };
  }

  async fetchUserAvailableCoupons() {
    const userId = await this.auth.getUserId();
    const answer = await this.http.get<{ skip?: number; limit?: number; coupons?: Coupon[] } | null>(
      path`/v2/coupons/shopkeepers/${userId}`,
    );
    return { ...answer, coupons: answer?.coupons ?? [] };
  }

  async fetchCouponByMask(couponMask: string) {
    const { isValid, coupon, reasons } = await this.http.post<CouponMaskValidation>(
      path`/shopOwners/validate-mask`,
      {
        couponMask,
      },
      REPEATABLE,
    );
    console.debug('fetching coupon valid mask');
    return { isValid, coupon, reasons };
  }
}
