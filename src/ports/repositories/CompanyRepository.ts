import type { Address, Location } from '@/domain/location';
import type { BusinessCategory } from '@/domain/shop';

export interface CompanyCreation {
  address: Address;
  businessCategory: BusinessCategory;
  fullName: string;
  position: Location;
  shopName: string;
  /** The client number that the shop keeper knows. */
  netsuiteExternalId?: string;
}

export interface CompanyRepository {
  /** Creates the company with its first shop; done when the session knows of it. */
  save(company: CompanyCreation): Promise<void>;
}
