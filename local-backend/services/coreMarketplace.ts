import { Hono } from 'hono';
import { getPublicHolidaysFixture, samplePromotionalBanners, samplePublicHolidays } from '../../samples/notices';
import { wholePictureAddresses } from '../pictures';
import { onlySignedIn } from '../signedIn';
import type { World } from '../World';

/** Banners and public holidays. */
export const coreMarketplace = (world: World) =>
  new Hono()
    .use(wholePictureAddresses)
    .get('/v2/banners', onlySignedIn(world), (context) => context.json(samplePromotionalBanners()))
    .get('/v1/public-holidays', onlySignedIn(world), (context) => {
      const year = world.now().getFullYear();
      const coming = [year, year + 1].flatMap(samplePublicHolidays);
      return context.json({ publicHolidays: [...getPublicHolidaysFixture(), ...coming] });
    });
