import type { PromotionalBanner } from '@/domain/marketplace/catalogue';

export interface BannersRepository {
  getBanners(): Promise<PromotionalBanner[]>;
}
