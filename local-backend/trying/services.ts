import { referenceEnding } from '../../samples/services';
import type { OnboardingStatus } from '../../src/domain/services/vocabulary';
import { activations } from '../services/servicePayment';
import type { Subject } from './Subject';

const lone = (name: string, ...path: string[]) => ({ name, path: ['SERVICE_AND_CHARGES', ...path] });

const { unknown, failed, pending, unchecked, celebrated } = referenceEnding;

export const services: Subject = {
  title: 'Service account',
  hints: [
    'On the tab "Servicios y Recargas": 8112345678 has funds, 8112345683 has few, 8112345682 has yet to activate. While an activation is pending, drag the screen down twice.',
    `A reference has 10 digits, 12 for "Luz". Ending in ${unknown} it does not exist, in ${unchecked} it cannot be checked, in ${failed} the payment fails, in ${pending} it stays pending, in ${celebrated} the home tells of the gain. So with phone numbers.`,
    '"Cobrar en efectivo" has no arrow: until it is paid, the back key or a swipe leaves it.',
    'The same payment again within ten minutes is a duplicate. The same deposit again is refused.',
  ],
  choices: [
    {
      name: 'An activation',
      options: { SUCCESSFUL: 'is accepted', PENDING: 'stays pending', REJECTED: 'is rejected' },
      chosen: (world) => activations(world).outcome,
      choose: (world, value) => void (activations(world).outcome = value as OnboardingStatus),
    },
  ],
  screens: [
    lone("The activation's success", 'SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_SUCCESS'),
    lone('The scanner on its own', 'SERVICE_AND_CHARGES_SCAN_BARCODE'),
    lone('Bank branch', 'SERVICE_AND_CHARGES_BANK_BRANCH'),
    lone('Frequent contacts', 'TOP_UP', 'FREQUENT_CONTACTS'),
  ],
};
