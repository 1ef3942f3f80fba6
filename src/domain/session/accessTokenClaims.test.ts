import { getFiscalDataWithEmail, getRole, getUserId, hasExpired, isNearExpiration } from './accessTokenClaims';

const jwt = (claims: object) => `e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.`;
const HOUR = 60 * 60;
const now = 1_700_000_000;

it.each([
  { left: 'nothing, without a date', exp: undefined, expired: true, near: true },
  { left: 'less than nothing', exp: now - 0.001, expired: true, near: true },
  { left: 'this millisecond', exp: now, expired: false, near: true },
  { left: '23 hours', exp: now + 23 * HOUR, expired: false, near: true },
  { left: 'a day', exp: now + 24 * HOUR, expired: false, near: false },
])('with $left left: expired $expired, near its end $near', ({ exp, expired, near }) => {
  expect([hasExpired(jwt({ exp }), now * 1000), isNearExpiration(jwt({ exp }), now * 1000)]).toEqual([expired, near]);
});

it('reads the claims as they are', () => {
  const fiscalData = { name: 'Íñigo Peña', usage: 'G01', email: 'old@tienda.example' };
  const token = jwt({ sub: 'rosa', role: 'SOMETHING_NEW', email: 'new@tienda.example', fiscalData });
  expect([getUserId(token), getRole(token)]).toEqual(['rosa', 'SOMETHING_NEW']);
  expect(getFiscalDataWithEmail(token)).toEqual({ ...fiscalData, email: 'new@tienda.example' });
  expect(getFiscalDataWithEmail(jwt({}))).toEqual({ email: undefined });
  expect(() => getUserId('')).toThrow();
});
