import type { CategoryName } from '@/domain/marketplace/Category';
import { COLORS } from './colors';

/** The tint of a category's tiles. */
export const CategoryColorMap: Record<CategoryName, string> = {
  DRINKS: COLORS.PRIMARY[200],
  CIGARETTES: COLORS.SECONDARY_PURPLE[200],
  FOOD: COLORS.SECONDARY_YELLOW[200],
  PERSONAL_CARE: COLORS.SUCCESS[200],
  HOME_CARE: COLORS.DANGER[200],
  PHARMACY: COLORS.SECONDARY_GREEN[200],
  SNACKS: COLORS.WARNING[200],
  ALCOHOLIC_DRINKS: COLORS.SECONDARY_PURPLE[200],
  PETS: COLORS.SURFACE[400],
};
