import { Hono } from 'hono';
import { createGetGiroPersonalInformation, GIRO_ANSWERS, sampleCredits } from '../../samples/financing';
import type { GiroOnboarding, GiroOnboardingChange, GiroOtpVerification } from '../../src/domain/financing/giro';
import { perAccount } from '../perAccount';
import { refusal } from '../refusal';
import { signedIn } from '../signedIn';
import type { World } from '../World';
import { ownShop } from './credits';

/** Milliseconds from midnight UTC to noon in Mexico. */
const UNTIL_NOON = 18 * 60 * 60_000;

/** The application, filled with what is known of the shop keeper. */
export const applications = perAccount(({ shop, ...keeper }): GiroOnboarding => {
  const [firstName = '', ...middleNames] = keeper.name.split(' ');
  const { address } = shop ?? {};
  const { onboarding } = createGetGiroPersonalInformation();
  const { isUnknown, rfc = '' } = sampleCredits[keeper.id] ?? {};
  const empty = { ...onboarding, netsuiteId: shop?.netsuiteId ?? '', prospect: {} };
  if (isUnknown) return empty;
  return {
    ...empty,
    prospect: {
      ...onboarding.prospect,
      firstName,
      middleName: middleNames.join(' '),
      firstLastName: keeper.fatherLastName,
      secondLastName: keeper.motherLastName,
      gender: 'Femenino',
      rfc,
      birthdate: Date.parse(keeper.birthDate) + UNTIL_NOON,
      contact: { phone: keeper.phoneNumber, email: keeper.email },
      address: {
        country: 'México',
        extNumber: address?.number ?? '',
        intNumber: address?.interiorNumber ?? '',
        municipality: address?.delegation ?? '',
        neighborhood: address?.colonyOrNeighborhood ?? '',
        state: address?.state ?? '',
        street: address?.street ?? '',
        town: address?.city ?? '',
        zipCode: address?.zipCode ?? '',
      },
    },
  };
});

/** The lender Giro. The code that it sends is the account's own. */
export function giro(world: World) {
  const app = new Hono();
  app.get('/personal-info/onboarding/netsuiteId/:netsuiteId', (context) =>
    context.json({ onboarding: applications(world, ownShop(context, world)) }),
  );
  app.patch('/personal-info/onboarding', async (context) => {
    const application = applications(world, signedIn(context, world));
    const { prospect, ...change } = await context.req.json<GiroOnboardingChange>();
    Object.assign(application, change);
    Object.assign(application.prospect, prospect);
    return context.json(GIRO_ANSWERS.updated);
  });
  app.get('/create-enrollment', (context) => {
    signedIn(context, world);
    return context.json({});
  });
  app.post('/giro-otp/request', (context) => {
    signedIn(context, world);
    return context.json(GIRO_ANSWERS.codeSent);
  });
  app.post('/giro-otp/verify', async (context) => {
    const { otp } = await context.req.json<GiroOtpVerification>();
    if (otp !== signedIn(context, world).accessCode) throw refusal(400, 'ACCESS_CODE_NOT_FOUND', 'Wrong code');
    return context.json(GIRO_ANSWERS.codeAccepted);
  });
  return app;
}
