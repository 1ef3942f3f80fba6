import { sampleAccounts } from '../../../samples/accounts';
import { userDtoToUserInformation } from './userInformation';

it('cleans what the server does not know, and works with the first shop', () => {
  const [first, second] = sampleAccounts().flatMap(({ shop }) => shop ?? []);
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
  expect([user.shopNetsuiteId, user.registrationDate]).toEqual(['201001', undefined]);
});
