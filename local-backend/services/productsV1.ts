import { Hono } from 'hono';
import { catalogue } from '../catalogue';
import { refusal } from '../refusal';
import type { World } from '../World';

/** Categories by their ids in the ERP, below an address of their own. */
export function productsV1(world: World) {
  const app = new Hono();
  const { categories, subcategories } = catalogue(world);

  app.get('/subcategories/netsuite/:id/category', (context) => {
    const subcategory = subcategories.find(({ externalId }) => externalId === context.req.param('id'));
    const category = categories.find(({ categoryId }) => categoryId === subcategory?.categoryId);
    if (!category) throw refusal(404, undefined, 'Subcategory not found');
    return context.json(category);
  });

  app.get('/categories/netsuite/:id/subcategory', (context) => {
    const category = categories.find(({ externalId }) => externalId === context.req.param('id'));
    if (!category) throw refusal(404, undefined, 'Category not found');
    return context.json(subcategories.filter(({ categoryId }) => categoryId === category.categoryId));
  });

  return app;
}
