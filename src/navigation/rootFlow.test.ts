import type { NavigationHandle } from './flow';
import { RootNavigationNative } from './rootFlow';

const phoneNumber = '8112345678';

it.each([
  {
    given: { toReactivateAccount: true, phoneNumber },
    params: { screen: 'REACTIVATE_ACCOUNT', params: { phoneNumber } },
  },
  { given: { toAccountCreated: true, phoneNumber }, params: { toAccountCreated: true, phoneNumber } },
  { given: undefined, params: {} },
])('begins a registration from $given', ({ given, params }) => {
  const reset = jest.fn();
  new RootNavigationNative({ reset } as unknown as NavigationHandle).resetToRegistration(given);
  expect(reset).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'REGISTRATION', params }] });
});
