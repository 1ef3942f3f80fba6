import type { Subcategory } from '@/domain/marketplace/Category';
import type { Product } from '@/domain/marketplace/Product';

/** Subcategory by subcategory. A product of two stands twice; one of none that is listed is left out. */
export const arrange = (products: Product[], subcategories: Subcategory[]) =>
  subcategories.flatMap(({ subcategoryId }) =>
    products.filter(({ categories }) => categories.subCategories.some((own) => own.subcategoryId === subcategoryId)),
  );

/** The row in which each subcategory begins, by its id in the ERP, from the top down. */
export function firstRowsOf(arranged: Product[], columns: number) {
  const firstRows = new Map<string, number>();
  arranged.forEach(({ categories }, position) => {
    for (const { externalId } of categories.subCategories) {
      if (!firstRows.has(externalId)) firstRows.set(externalId, Math.floor(position / columns));
    }
  });
  return firstRows;
}

/** The first subcategory that begins in the row, else the last that began above it. */
export function subcategoryAt(topRow: number, firstRows: Map<string, number>) {
  let above: string | undefined;
  for (const [externalId, row] of firstRows) {
    if (row === topRow) return externalId;
    if (row > topRow) break;
    above = externalId;
  }
  return above;
}
