import {
  NetworkError,
  NoCompanyRegisteredError,
  ShopkeeperDisabledError,
  UnauthorizedError,
  UnknownError,
} from '@/domain/errors';
import { launchStep } from './launchStep';

const usual = { isUnderMaintenance: false, isVersionValid: true, isShopValidated: false };

it.each([
  { when: {}, step: 'onboarding' },
  { when: { role: 'SHOPKEEPER' }, step: 'home' },
  { when: { role: 'LOGIN_ALLOWED' }, step: 'home' },
  { when: { role: 'REGISTER_ALLOWED' }, step: 'registration' },
  { when: { role: 'SHOPKEEPER_DEMO' }, step: 'home' },
  { when: { role: 'SHOPKEEPER_DEMO', isShopValidated: true }, step: 'renewSession' },
  { when: { role: 'SHOPKEEPER', failure: new NoCompanyRegisteredError() }, step: 'registration' },
  {
    when: { role: 'SHOPKEEPER', failure: Object.assign(new ShopkeeperDisabledError(), { status: 401 }) },
    step: 'onboarding',
  },
  { when: { role: 'SHOPKEEPER', failure: new UnauthorizedError() }, step: 'renewSession' },
  { when: { role: 'SHOPKEEPER', failure: new UnknownError('', 429) }, step: 'home' },
  { when: { role: 'REGISTER_ALLOWED', failure: new UnknownError('', 503) }, step: 'registration' },
  { when: { role: 'SHOPKEEPER', failure: new NetworkError() }, step: 'waiting' },
  { when: { role: 'SHOPKEEPER', failure: new NetworkError(), isVersionValid: false }, step: 'updateAvailable' },
  { when: { role: 'SHOPKEEPER', isUnderMaintenance: true, isVersionValid: false }, step: 'maintenance' },
  { when: { isUnderMaintenance: true }, step: 'maintenance' },
  { when: { role: 'SHOPKEEPER', isVersionValid: false }, step: 'updateAvailable' },
])('$when leads to $step', ({ when, step }) => {
  expect(launchStep({ ...usual, ...when })).toBe(step);
});
