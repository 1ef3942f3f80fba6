import type { Subject } from './Subject';

export const business: Subject = {
  title: 'Business and account',
  hints: [
    'Menú → Mis cobros: Rosa has sales of every kind over three months, the other shops none. Only Rosa has a terminal and saved cards.',
    'Mi cuenta → Mi negocio → the pencil: search "Faroles 20" for a served address, "Desierto 5" for one without coverage.',
  ],
  choices: [
    {
      name: 'The address can be changed (from the next start)',
      options: { true: 'yes', false: 'no' },
      chosen: (world) => String(world.flags.isChangeAddressVisible),
      choose: (world, value) => {
        world.flags.isChangeAddressVisible = value === 'true';
      },
    },
  ],
  screens: [
    { name: 'Saved cards', path: ['HOME', 'MY_ACCOUNT', 'MY_CREDIT_CARDS'] },
    { name: "The card gateway's page", path: ['HOME', 'MY_ACCOUNT', 'ADD_CREDIT_CARD'] },
    { name: 'Contact', path: ['CONTACT_TOLVEK'] },
    {
      name: 'The account, opened on the terminal page',
      path: ['MY_ACCOUNT'],
      params: { initialScreen: 'MY_TOLVEK_TERMINAL' },
    },
  ],
};
