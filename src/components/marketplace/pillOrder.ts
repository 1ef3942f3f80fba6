import type { Category, CategoryName } from '@/domain/marketplace/Category';

export const categoryPillOrder: Record<CategoryName, number> = {
  DRINKS: 1,
  FOOD: 2,
  HOME_CARE: 3,
  PERSONAL_CARE: 4,
  SNACKS: 5,
  PHARMACY: 6,
  ALCOHOLIC_DRINKS: 7,
  CIGARETTES: 8,
  PETS: 9,
};

/** In points; 0 where a row begins. */
export const categoryPillMarginLeft: Record<CategoryName, number> = {
  DRINKS: 0,
  FOOD: 16,
  HOME_CARE: 16,
  PERSONAL_CARE: 0,
  SNACKS: 16,
  PHARMACY: 0,
  ALCOHOLIC_DRINKS: 16,
  CIGARETTES: 0,
  PETS: 16,
};

/** The place of a category that is newer than this application. */
const LAST = 10;

export const getCategoriesSortedByPillOrder = (categories: Category[]) =>
  categories
    .map((category) => ({ ...category, pillOrder: categoryPillOrder[category.name] ?? LAST }))
    .sort((a, b) => a.pillOrder - b.pillOrder);
