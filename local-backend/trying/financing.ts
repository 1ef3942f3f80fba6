import type { Subject } from './Subject';

export const financing: Subject = {
  title: 'Financing',
  hints: [
    "The banner on the home opens the lender's application. Both lenders send the code 1234. Propaga refuses whoever is under 18.",
    '"Mi préstamo": 8112345683 is late, and has payments coming once that is paid; 8112345678 owes nothing; a credit that was just approved is unused.',
    'MrPresta takes any code. The postal code 64000 has one neighbourhood, 64720 two, 99999 is unknown; "Faroles" is a known street. A drawn face comes to the selfie by itself.',
  ],
  screens: [
    { name: 'MrPresta', path: ['FINANCES_MRPRESTA'] },
    { name: '"Mi préstamo", outside the home', path: ['MY_CREDIT'] },
  ],
};
