import { names } from '../names';

export const CategoryName = names(
  'ALCOHOLIC_DRINKS',
  'DRINKS',
  'FOOD',
  'HOME_CARE',
  'PERSONAL_CARE',
  'PETS',
  'PHARMACY',
  'SNACKS',
  'CIGARETTES',
);
export type CategoryName = keyof typeof CategoryName;

export interface Category {
  categoryId: string;
  /** The category's id in the ERP. */
  externalId: string;
  name: CategoryName;
  imageUrl: string;
  order: number;
  productsTotal: number;
}

export interface Subcategory {
  subcategoryId: string;
  categoryId: string;
  /** The subcategory's id in the ERP. */
  externalId: string;
  name: string;
}

export const CategoryFilterOptions = names('ONLY_OFFERS', 'ONLY_CUSTOM_SECTION');
export type CategoryFilterOptions = keyof typeof CategoryFilterOptions;
