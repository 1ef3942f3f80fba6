import { sampleAccounts } from '../../../samples/accounts';
import { UserInformation } from '@/domain/session/UserInformation';
import { userDtoToUserInformation } from './userInformation';

it('cleans what the server does not know, and works with the first shop', () => {
  const [first, second] = sampleAccounts().flatMap(({ shop }) => shop ?? []);
  // As a registration leaves it.
  first!.address = { ...first!.address, city: '', delegation: 'Monterrey' };
  const user = userDtoToUserInformation({
    email: '',
    phoneNumber: '+528112345678',
    company: { shops: [first!, second!] },
    profile: { name: ' UNKNOWN ', fatherLastName: ' de la O ' },
  });
  expect(user.profile).toEqual({
    fullName: '',
    name: '',
    fatherLastName: ' de la O ',
    motherLastName: '',
    birthDate: '',
    imageUrl: '',
  });
  expect(user.company.shops.map(({ label, value }) => [label, value])).toEqual([
    ['Abarrotes Rosita', 'shop-1001'],
    ['Miscelánea El Roble', 'shop-1002'],
  ]);
  expect(UserInformation.getShopCity(user)).toBe('Monterrey');
  expect([user.shopNetsuiteId, user.registrationDate]).toEqual(['201001', undefined]);
});
