import type { UserInformation } from '@/domain/session/UserInformation';
import { FIXTURE_USER } from '../../../../samples/personas';
import {
  flagsOnPress,
  hasChanges,
  isFilledIn,
  personalInformationBody,
  startingForm,
  typeInto,
  type Mode,
  type TextKey,
} from './informationForm';
import { RegisterBusinessBody } from './RegisterBusinessBody';

const CLABE = '012 580 00123456789 1';
const SHORT = '012 580 00123456789';

const bornOn = (birthDate: string): UserInformation => ({
  ...FIXTURE_USER,
  profile: { ...FIXTURE_USER.profile, name: 'Rosa', fatherLastName: 'Treviño', motherLastName: 'Garza', birthDate },
});
const start = startingForm(bornOn('1990-03-05T00:00:00.000Z'));
const typed = (entries: Partial<Record<TextKey, string>>) =>
  Object.entries(entries).reduce((form, [key, text]) => typeInto(form, key as TextKey, text), start);
const flagged = (flags: object) => Object.entries(flags).flatMap(([key, is]) => (is ? key : []));

test('what is saved has its birth date and no blank around the e-mail', () => {
  const { values } = typed({ email: 'rosa.t@correo.com.mx ' });
  expect(personalInformationBody(values)).toMatchObject({ birthDate: '3/5/1990', email: 'rosa.t@correo.com.mx' });
});

test.each(['', '14/03/1979'])('nobody is born today who was stored as born on "%s"', (stored) => {
  const form = { ...startingForm(bornOn(stored)), checkRecipientResources: true, acceptsTerms: true };
  const withAccount = typeInto(typeInto(form, 'clabeAccount', CLABE), 'repeatClabeAccount', CLABE);
  expect(isFilledIn(withAccount, 'registration')).toBe(false);
  expect(isFilledIn(withAccount, 'bankAccount')).toBe(true);
  expect(flagged(flagsOnPress(withAccount, 'personalData'))).toEqual(['birthDate']);
});

test.each<[Partial<Record<TextKey, string>>, object]>([
  [{ name: 'Óscar', fatherLastName: "D'Arcy", motherLastName: 'ÁVILA Ñúñez Agüero' }, { fatherLastName: 'invalid' }],
  [{ name: '', email: '' }, {}],
  [{ email: 'rosa@tienda.example' }, { email: 'invalid' }],
  [{ email: 'rosa.t@correo.com.mx ' }, {}],
  [{ repeatClabeAccount: SHORT }, { repeatClabeAccount: 'invalid' }],
  [{ clabeAccount: CLABE, repeatClabeAccount: '0' }, { repeatClabeAccount: 'different' }],
  [{ repeatClabeAccount: CLABE, clabeAccount: SHORT }, { clabeAccount: 'invalid' }],
  [{ repeatClabeAccount: SHORT, clabeAccount: CLABE }, { repeatClabeAccount: 'different' }],
])('typing %j flags %j', (entries, hints) => {
  const form = typed(entries);
  expect(form.hints).toEqual(hints);
  expect(flagged(form.flags)).toEqual(Object.keys(hints));
});

test.each<[Mode, Partial<Record<TextKey, string>>, boolean, string[]]>([
  ['registration', { clabeAccount: CLABE, repeatClabeAccount: CLABE, email: 'x' }, true, []],
  ['registration', { clabeAccount: SHORT, repeatClabeAccount: SHORT }, true, ['clabeAccount', 'repeatClabeAccount']],
  ['registration', { clabeAccount: CLABE, repeatClabeAccount: CLABE, name: ' ' }, false, ['name']],
  ['bankAccount', { clabeAccount: CLABE, repeatClabeAccount: CLABE, name: '' }, true, []],
  ['bankAccount', { clabeAccount: CLABE, repeatClabeAccount: `${SHORT} 2` }, false, ['repeatClabeAccount']],
  ['personalData', { email: '' }, true, []],
  ['personalData', { motherLastName: '', email: 'x' }, true, ['motherLastName', 'email']],
])('%s with %j: the button is on: %s, and a press flags %j', (mode, entries, isOn, flags) => {
  const form = { ...typed(entries), checkRecipientResources: true, acceptsTerms: true };
  expect([isFilledIn(form, mode), flagged(flagsOnPress(form, mode))]).toEqual([isOn, flags]);
});

test('only what would be lost counts as a change', () => {
  const forms = [typed({ name: 'Rosa' }), { ...start, acceptsTerms: true }, typed({ clabeAccount: '0' })];
  expect(forms.map((form) => hasChanges(form, start))).toEqual([false, false, true]);
});

test('the registration names the merchant whole', () => {
  const user = { ...FIXTURE_USER, phoneNumber: '+528112345678' };
  expect(
    RegisterBusinessBody(' María del Carmen ', 'De la Cruz ', 'Garza', '5/3/1990', CLABE, true, undefined, user),
  ).toMatchObject({
    merchant: {
      name: 'María',
      middleName: 'del Carmen',
      lastName: 'De la Cruz',
      phoneCityCode: '52',
      phoneNumber: '12345678',
      cellPhone: '8112345678',
      bankAccount: { account: '012580001234567891' },
    },
    tpv: { serialNumber: '', model: '', status: 'PROCESS_TOLVEK' },
  });
});
