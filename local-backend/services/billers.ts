import { Hono } from 'hono';
import { UtilitySubcategoryType } from '../../src/domain/sales/vocabulary';
import { sampleBillers } from '../../samples/billers';
import { refusal } from '../refusal';
import { findVariant, owed } from '../sales';
import { signedIn } from '../signedIn';
import type { World } from '../World';

/** What can be sold to a customer, and what a customer owes. */
export function billers(world: World) {
  const app = new Hono();

  app.get('/v1/subcategories/utilities', (context) => {
    signedIn(context, world);
    return context.json({ subcategories: Object.values(UtilitySubcategoryType) });
  });

  app.get('/v1/billers', (context) => {
    signedIn(context, world);
    const { category, subcategory } = context.req.query();
    return context.json(
      sampleBillers
        .filter((biller) => !category || biller.category === category)
        .filter((biller) => !subcategory || biller.subcategory === subcategory)
        .map(({ id, name, logo }) => ({ id, name, logo: logo.uri })),
    );
  });

  app.get('/v1/billers/:billerId', (context) => {
    signedIn(context, world);
    const biller = sampleBillers.find(({ id }) => id === context.req.param('billerId'));
    if (!biller) throw refusal(404, 'BILLER_NOT_FOUND', 'Biller not found');
    return context.json({ ...biller, logo: biller.logo.uri });
  });

  app.get('/v1/billers/:billerId/variants/:variantId/details', (context) => {
    signedIn(context, world);
    const { billerId, variantId } = context.req.param();
    if (!findVariant(billerId, variantId).variant) throw refusal(404, 'VARIANT_NOT_FOUND', 'Variant not found');
    const amount = owed(world, { billerId, variantId, reference: context.req.query('clientIdentifier') ?? '' });
    if (amount === undefined) throw refusal(400, 'CAN_NOT_CONSULT_BILL_INFO', 'The bill cannot be consulted');
    return context.json({ amount });
  });

  return app;
}
