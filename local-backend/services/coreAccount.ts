import { Hono } from 'hono';
import type { AddressDTO, PersonalInformationChange } from '../../src/domain/session/account';
import type { CompanyCreation } from '../../src/ports/repositories/CompanyRepository';
import { sampleClient, type Account } from '../../samples/accounts';
import { refusal } from '../refusal';
import { ownAccount, signedIn, verifiedOrSignedIn } from '../signedIn';
import { part, type World } from '../World';

/** Profile photos by account. */
const photos = part(() => new Map<string, File>());

/** The south-east waits for the first warehouse there. */
const isCovered = (zipCode: string) => /^[0-8]\d{4}$/.test(zipCode);

const userRecord = (account: Account) => ({
  shopkeeperId: account.id,
  email: account.email,
  phoneNumber: `+52${account.phoneNumber}`,
  registrationDate: account.registrationDate,
  ...account.taxData,
  profile: {
    fullName: [account.name, account.fatherLastName, account.motherLastName].filter(Boolean).join(' '),
    name: account.name,
    fatherLastName: account.fatherLastName,
    motherLastName: account.motherLastName,
    birthDate: account.birthDate,
  },
  company: account.shop && { shops: [account.shop] },
});

/** "3/14/1979" as the start of that day. */
const dateOfBirth = (text: string) => {
  const [month, day, year] = text.split('/').map(Number);
  return new Date(Date.UTC(year!, month! - 1, day)).toISOString();
};

/** Shop keepers, their shops and their companies. */
export function coreAccount(world: World) {
  const app = new Hono();

  app.get('/v1/shopkeepers/me', (context) => context.json(userRecord(signedIn(context, world))));

  app.patch('/v1/shopkeepers/me/profile', async (context) => {
    const account = signedIn(context, world);
    const { fullName: _, birthDate, ...change } = await context.req.json<PersonalInformationChange>();
    Object.assign(account, change, birthDate && { birthDate: dateOfBirth(birthDate) });
    return context.json({});
  });

  app.put('/v1/shopkeepers/me/profile/image', async (context) => {
    const { id } = signedIn(context, world);
    const { SHOPKEEPER_PROFILE_PICTURE: photo } = await context.req.parseBody();
    if (!(photo instanceof File)) throw refusal(400, 'MISSING_FILE', 'There is no picture');
    photos(world).set(id, photo);
    return context.json({ status: 'ok' });
  });

  app.get('/v1/shopkeepers/me/profile/presigned-url', (context) => {
    const { id } = signedIn(context, world);
    const photo = photos(world).get(id);
    const address = context.req.url.replace(/shopkeepers.*/, `photos/${id}?of=${photo?.lastModified}`);
    return context.json({ presignedUrl: photo ? address : '' });
  });

  app.get('/v1/photos/:userId', async (context) => {
    const photo = photos(world).get(context.req.param('userId'));
    if (!photo) return context.notFound();
    return context.body(await photo.arrayBuffer(), 200, { 'Content-Type': photo.type });
  });

  app.get('/v1/shopkeepers/external/:clientNumber', (context) => {
    verifiedOrSignedIn(context, world);
    const clientNumber = context.req.param('clientNumber');
    const owner = world.accounts.find(({ shop }) => shop?.netsuiteExternalId === clientNumber);
    if (owner) return context.json(userRecord(owner));
    if (clientNumber !== sampleClient.netsuiteExternalId) {
      throw refusal(404, 'CLIENT_NOT_FOUND', 'No client has this number');
    }
    return context.json({ company: { shops: [sampleClient] }, registrationDate: world.now() });
  });

  app.get('/v1/shopkeepers/:userId/email-verification', (context) => {
    verifiedOrSignedIn(context, world);
    return context.json({ hasBeenVerified: true, email: world.accountById(context.req.param('userId'))?.email });
  });

  app.post('/v1/shopkeepers/email-verifications/resend', (context) => {
    signedIn(context, world);
    return context.json({}, 201);
  });

  app.patch('/v1/shopkeepers/:userId/disable-account', (context) => {
    ownAccount(context, world).disabled = true;
    return context.json({});
  });

  app.patch('/v1/shopkeepers/:phoneNumber/enable-account', (context) => {
    const account = world.accountByPhone(context.req.param('phoneNumber'));
    if (!account) throw refusal(404, 'SHOPKEEPER_NOT_FOUND', 'Shopkeeper not found');
    account.disabled = false;
    return context.json({});
  });

  app.get('/v1/zip-codes/check/:zipCode', (context) => {
    signedIn(context, world);
    return context.json({ coveredArea: isCovered(context.req.param('zipCode')) });
  });

  app.patch('/v1/shop-owners/:userId/shop-address', async (context) => {
    const { shop } = ownAccount(context, world);
    const { latitude, longitude, searchAddress: _, ...address } = await context.req.json<AddressDTO>();
    if (!shop) throw refusal(400, 'NO_COMPANY_REGISTERED', 'There is no shop');
    Object.assign(shop, { address, position: { latitude, longitude } });
    return context.json({ status: 'ok' });
  });

  /** The next token pair is that of a shop keeper with a company. */
  app.post('/v1/companies', async (context) => {
    const account = signedIn(context, world);
    const company = await context.req.json<CompanyCreation & { id: string; shopId: string }>();
    const clientNumber = String(3000 + world.accounts.indexOf(account));
    account.role = 'SHOPKEEPER';
    account.shop = {
      id: company.shopId,
      name: company.shopName,
      validationStatus: 'VALIDATED',
      address: company.address,
      position: company.position,
      netsuiteId: clientNumber,
      netsuiteExternalId: company.netsuiteExternalId || `MTY${clientNumber}`,
      deliveryDay: 'THURSDAY',
      businessCategory: company.businessCategory,
    };
    return context.json({ id: company.id }, 201);
  });

  return app;
}
