import { cardReader, cards, pairings, type Card } from '../cardReader';
import type { Subject } from './Subject';

const inMarketplace = (name: string, route: string) => ({ name, path: ['HOME', 'MARKETPLACE', route] });

export const terminal: Subject = {
  title: 'Card terminal',
  hints: [
    'Cards are charged on the tab "Cobrar". 8112345678 is a card merchant; 8112345682 has yet to register, with any 18 digits as CLABE.',
    'A charge is given back only when a biller refuses the sale.',
  ],
  choices: [
    {
      name: 'The reader',
      options: pairings,
      chosen: (world) => cardReader(world).nextPairing,
      choose: (world, value) => void (cardReader(world).nextPairing = value as keyof typeof pairings),
    },
    {
      name: 'The next card',
      options: cards,
      chosen: (world) => cardReader(world).nextCard,
      choose: (world, value) => void (cardReader(world).nextCard = value as Card),
    },
  ],
  screens: [
    inMarketplace('Amounts added with "+"', 'AMOUNTS'),
    inMarketplace('Card request', 'TPV_PAYMENT'),
    inMarketplace("The terminal's benefits", 'POS_TERMINAL'),
    inMarketplace('Buy the terminal', 'BUY_TPV'),
  ],
};
