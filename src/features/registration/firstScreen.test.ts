import { firstScreen } from './firstScreen';

const phoneNumber = '+52 55 1234 5678';

it.each([
  { params: {}, screen: 'WELCOME_BACK' },
  { params: { toAccountCreated: true }, screen: 'ACCOUNT_CREATED' },
  { params: { toAccountCreated: true, phoneNumber }, screen: 'ZIP_CODE_VERIFICATION' },
  { params: { toReactivateAccount: true, phoneNumber }, screen: 'REACTIVATE_ACCOUNT' },
])('$params opens on $screen', ({ params, screen }) => expect(firstScreen(params)).toBe(screen));
