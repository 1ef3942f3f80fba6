import { StyleSheet } from 'react-native';
import { giftPicture, productPicture, topUpPicture, utilityPicture } from '@/assets/business/pictures';
import { Picture } from '@/components/pictures/Picture';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { BillerCategoryType } from '@/domain/sales/vocabulary';

const pictures = { UTILITY: utilityPicture, GIFT_CARD: giftPicture, TOP_UP: topUpPicture, PRODUCT: productPicture };

export function CategoryIcon({ category }: { category?: BillerCategoryType }) {
  const source = pictures[category ?? 'PRODUCT'];
  return source ? <Picture source={source} style={styles.picture} /> : null;
}

const styles = StyleSheet.create({ picture: { width: gridUnits(7), height: gridUnits(7) } });
