import menuFilled from './menu-filled.svg';
import menu from './menu.svg';
import storeFilled from './store-filled.svg';
import store from './store.svg';
import calculatorFilled from './calculator-filled.svg';
import calculator from './calculator.svg';
import paymentFilled from './payment-filled.svg';
import payment from './payment.svg';
import notesFilled from './notes-filled.svg';
import notes from './notes.svg';
import tagFilled from './tag-filled.svg';
import tag from './tag.svg';
import ticketFilled from './ticket-filled.svg';
import ticket from './ticket.svg';
import heartFilled from './heart-filled.svg';
import heart from './heart.svg';
import cashFilled from './cash-filled.svg';
import cash from './cash.svg';
import userFilled from './user-filled.svg';
import user from './user.svg';
import helpFilled from './help-filled.svg';
import help from './help.svg';
import logoutFilled from './logout-filled.svg';
import logout from './logout.svg';

/** Of the tabs and the menu: filled in blue for what is chosen, a grey outline otherwise. */
export const homeIcons = {
  menu: { fill: menuFilled, outline: menu },
  store: { fill: storeFilled, outline: store },
  calculator: { fill: calculatorFilled, outline: calculator },
  payment: { fill: paymentFilled, outline: payment },
  notes: { fill: notesFilled, outline: notes },
  tag: { fill: tagFilled, outline: tag },
  ticket: { fill: ticketFilled, outline: ticket },
  heart: { fill: heartFilled, outline: heart },
  cash: { fill: cashFilled, outline: cash },
  user: { fill: userFilled, outline: user },
  help: { fill: helpFilled, outline: help },
  logout: { fill: logoutFilled, outline: logout },
};

export type IconPair = (typeof homeIcons)['menu'];
