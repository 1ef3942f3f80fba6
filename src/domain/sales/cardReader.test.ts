import {
  getCardBrandFromPOSTerminalTransactionData as brand,
  getCardIssueBankFromPOSTerminalTransactionData as bank,
  getCardTypeFromPOSTerminalTransactionData as type,
} from './cardReader';

test.each([
  ['DEBITO/AMEXBANK/MasterCard', 'DEBIT', 'MASTERCARD', 'AMEXBANK'],
  ['debito/NOGAL/Amex', 'CARD', 'AMEX', 'NOGAL'],
  ['CREDITO//PENDING', 'CARD', 'AMEX', ''],
  ['DEBITO', 'DEBIT', 'VISA', undefined],
  ['', 'CARD', 'VISA', ''],
])('the card "%s" is %s, %s, of %s', (ccType, ...read) => {
  expect([type({ ccType }), brand({ ccType }), bank({ ccType })]).toEqual(read);
});
