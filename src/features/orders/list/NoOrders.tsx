/*
 * Fills the orders screen when there is nothing to list: a picture, a title and the categories,
 * which the caller has to fetch.
 */
import { emptyBoxPNG } from '@/assets/marketplace/pictures';
import { EmptyPanel } from '@/components/marketplace/EmptyProducts';
import type { Category } from '@/domain/marketplace/Category';
import { useTranslation } from '@/texts/TranslationProvider';

export function NoOrders({ categories }: { categories: Category[] }) {
  const { t } = useTranslation();
  return <EmptyPanel picture={emptyBoxPNG} title={t.orders.youHaveNoOrders} categories={categories} />;
}
