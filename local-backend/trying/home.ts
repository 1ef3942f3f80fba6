import type { Subject } from './Subject';

export const home: Subject = {
  title: 'Home',
  hints: [
    'The countdown to free delivery stands at the end of the home on the day before a delivery, until 18:00: on Wednesdays, and for Lupita on Mondays.',
    'Pilar and Elena find the offer of a lender below the categories.',
    'The first three banners are links. Sign out under "Menú".',
  ],
  screens: [
    { name: 'What a registration needs', path: ['REGISTRATION', 'ALMOST_THERE'] },
    { name: 'Search while typing', path: ['HOME', 'MARKETPLACE', 'PRODUCT_SEARCH'] },
    { name: "Credit offer in the home's stack", path: ['HOME', 'FINANCES'] },
    { name: 'Marketplace without the home around it', path: ['MARKETPLACE'] },
  ],
};
