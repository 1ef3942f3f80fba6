/*
 * Checks small facts shown in the business area: birth dates, card brands with their digits, and
 * the subject of the logs mail.
 */
import type { UserInformation } from '@/domain/session/UserInformation';
import { personalValues } from './account/accountFacts';
import { brandOf, lastFour } from './cards/cardFacts';
import { logsMail } from './help/logsMail';

// The second date is already 2 June, 05:00 in UTC, yet has to read as the 1st: the day is the one
// written in the text.
it.each([
  ['1990-06-01T00:00:00.000Z', '1 de Junio 1990'],
  ['1990-06-01T23:00:00-06:00', '1 de Junio 1990'],
  ['1990-06-01', '1 de Junio 1990'],
  ['', ''],
  ['no date', ''],
])('the birth date "%s" reads "%s"', (birthDate, shown) => {
  expect(personalValues({ profile: { birthDate } } as UserInformation).birthDate).toBe(shown);
});

it.each([
  { type: 'Mastercard', binRest: 1177, shown: 'MASTERCARD 1177' },
  { type: 'american_express', binRest: 5, shown: 'AMEX 0005' },
  { type: 'Carnet', binRest: 421, shown: 'VISA 0421' },
])('a saved $type shows as $shown', ({ shown, ...card }) => expect(`${brandOf(card)} ${lastFour(card)}`).toBe(shown));

// The first id present wins, in this order, and a missing user still gets a subject.
it.each([
  [{ shopNetsuiteId: '201', shopkeeperId: 'rosa' }, '201'],
  [{ shopkeeperId: 'rosa' }, 'rosa'],
  [undefined, 'No ID'],
])('the logs of %j are those of %s', (user, id) => {
  expect(logsMail(user, new Date(1234)).subject).toBe(`Debug logs - ${id} - 1234`);
});
