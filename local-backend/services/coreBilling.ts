import { Hono } from 'hono';
import type { BillingProfile, FiscalDataUpdate } from '../../src/domain/billing';
import { sampleBillingProfiles } from '../../samples/invoicing';
import { sampleSavedCards } from '../../samples/savedCards';
import { refusal } from '../refusal';
import { ownAccount, signedIn } from '../signedIn';
import { tokenPair } from '../tokens';
import { part, type World } from '../World';

const savedCards = part(sampleSavedCards);

/** Each with the account that it belongs to. */
export const billingProfiles = part(() => sampleBillingProfiles().map((profile) => ({ ...profile, ownerId: 'rosa' })));

/** Billing profiles, fiscal data and saved cards. */
export function coreBilling(world: World) {
  const app = new Hono();

  /** The access token carries the fiscal data: the phone needs new ones. */
  app.put('/v1/shop-owners/:userId/fiscal-data', async (context) => {
    const account = ownAccount(context, world);
    const { orderId: _, email, ...fiscalData } = await context.req.json<FiscalDataUpdate>();
    Object.assign(account, { fiscalData, email: email || account.email });
    return context.json(tokenPair(account, world.now()));
  });

  app.get('/v1/shopkeepers/:userId/billing-profiles', (context) => {
    const { id } = ownAccount(context, world);
    const profiles = billingProfiles(world).filter(({ ownerId }) => ownerId === id);
    return context.json({ profiles: profiles.map(({ ownerId: _, ...profile }) => profile) });
  });

  app.post('/v1/shopkeepers/billing-profiles/', async (context) => {
    const { id: ownerId } = signedIn(context, world);
    const profile = await context.req.json<BillingProfile>();
    billingProfiles(world).push({ ...profile, ownerId });
    return context.json(profile, 201);
  });

  app.put('/v1/shopkeepers/:userId/billing-profiles/:profileId', async (context) => {
    const { id } = ownAccount(context, world);
    const known = billingProfiles(world).find(
      ({ profileId, ownerId }) => ownerId === id && profileId === context.req.param('profileId'),
    );
    if (!known) throw refusal(404, 'BILLING_PROFILE_NOT_FOUND', 'Billing profile not found');
    const profile = await context.req.json<BillingProfile>();
    Object.assign(known, profile, { profileId: known.profileId });
    return context.json(profile);
  });

  app.get('/v1/payment-methods', (context) => {
    const { id } = signedIn(context, world);
    const [offset, numberOfItems] = [Number(context.req.query('offset')), Number(context.req.query('numberOfItems'))];
    const cards = savedCards(world).filter(({ ownerId }) => ownerId === id);
    const paymentMethods = cards.slice(offset, offset + numberOfItems);
    return context.json({ offset, numberOfItems, total: cards.length, paymentMethods });
  });

  /** Deletes the card. */
  app.post('/v1/payment-methods/:cardId', (context) => {
    const { id } = signedIn(context, world);
    const cards = savedCards(world);
    const index = cards.findIndex((card) => card.ownerId === id && card.id === context.req.param('cardId'));
    if (index < 0) throw refusal(404, 'PAYMENT_METHOD_NOT_FOUND', 'Payment method not found');
    cards.splice(index, 1);
    return context.json({}, 201);
  });

  return app;
}
