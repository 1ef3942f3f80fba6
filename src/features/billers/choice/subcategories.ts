import * as pictures from '@/assets/billers/pictures';
import type { UtilitySubcategoryType } from '@/domain/sales/vocabulary';
import { useTranslation } from '@/texts/TranslationProvider';
import { useBillersRepositorySubcategories } from '../operations';
import { sortedBy } from '../rules';
import { useReportFailedRefresh } from '../Unread';

export const utilitySubcategoryIconMapper = {
  ELECTRICITY: pictures.lightBulbPicture,
  INTERNET_AND_TV: pictures.internetPicture,
  WATER: pictures.waterDropPicture,
  GAS: pictures.flamePicture,
  GOVERNMENTAL: pictures.bankBuildingPicture,
  INFONAVIT: pictures.bankBuildingPicture,
  PHONE_POST_PAYMENT: pictures.mobilePhonePicture,
  SELLS_BY_CATALOG: pictures.catalogPicture,
  TOLL: pictures.tollPicture,
} satisfies Record<UtilitySubcategoryType, unknown>;

/** The kinds of bill, ordered by their texts. One that this version does not know goes by its key. */
export function useSubcategories() {
  const { t } = useTranslation();
  const read = useBillersRepositorySubcategories();
  useReportFailedRefresh(read);
  const subcategories = read.utilitySubcategories.map((subcategory) => ({
    subcategory,
    title: t.utilitySubcategory[subcategory] ?? subcategory,
    picture: utilitySubcategoryIconMapper[subcategory],
  }));
  return { subcategories: sortedBy(subcategories, ({ title }) => title), read };
}
