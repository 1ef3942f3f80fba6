import { Hono } from 'hono';
import type { Account } from '../../samples/accounts';
import { createMarketplaceConfigurationVariables } from '../../samples/configuration';
import { sampleZipCodes } from '../../samples/places';
import type { MenuOptions } from '../../src/domain/configuration/marketplace';
import { FileType } from '../../src/domain/financing/vocabulary';
import { isOneOf } from '../../src/domain/names';
import { isValidated } from '../../src/domain/shop';
import { refusal } from '../refusal';
import { signedIn } from '../signedIn';
import type { World } from '../World';
import { logCredentials } from './storage';

/** Money can be taken once the shop has been approved. */
export function menuOptions({ id, shop }: Account): MenuOptions {
  const canSell = isValidated(shop?.validationStatus);
  return { shopkeeperId: id, charge: canSell, pay: canSell, myProfile: true, myCharges: canSell };
}

/** Flags, menu options, configuration, terms and postal codes. */
export function marketplaceManagement(world: World) {
  const app = new Hono();
  app.get('/v1/environment-flags', (context) =>
    context.json({ flags: Object.entries(world.flags).map(([name, value]) => ({ name, value })) }),
  );
  app.get('/v2/menu-options', (context) => context.json(menuOptions(signedIn(context, world))));
  app.get('/v1/marketplace-configuration-vars/MX', (context) => {
    signedIn(context, world);
    return context.json(createMarketplaceConfigurationVariables());
  });
  app.get('/terms-of-service/BUY_NOW_PAY_LATER/:type', (context) => {
    signedIn(context, world);
    const type = context.req.param('type');
    if (!isOneOf(FileType, type)) throw refusal(404, undefined, 'No such document');
    return context.json({ url: new URL(`/site/${type.toLowerCase()}`, context.req.url).href });
  });
  app.get('/location-info/by-zipcode/:zipCode', (context) => {
    signedIn(context, world);
    const found = sampleZipCodes.filter(({ zipCode }) => zipCode === context.req.param('zipCode'));
    if (!found.length) throw refusal(404, 'ZIP_CODE_NOT_FOUND', 'Zip code not found');
    return context.json(found);
  });
  app.get('/marketplace/v1/shopkeepers/logs/credentials', (context) =>
    context.json(logCredentials(signedIn(context, world))),
  );
  return app;
}
