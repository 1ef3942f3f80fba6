import { esMxLocale } from '@/texts/esMxLocale';
import { FIXTURE_USER } from '../../../../samples/personas';
import { identityLines } from './identityLines';

it.each([
  { channel: 'PRODUCTION', locationId: '14', marks: ['', ''] },
  { channel: 'STAGING', locationId: undefined, marks: [' - STAGING', ' - Location Not defined'] },
  { channel: '', locationId: '', marks: [' - NoEnv', ' - Location '] },
])('marks the band of the channel "$channel" with $marks', ({ channel, locationId, marks }) => {
  expect(identityLines(esMxLocale, FIXTURE_USER, channel, locationId)).toEqual({
    shop: `Tienda Fundidores${marks[0]}`,
    client: `Número de cliente: 201001${marks[1]}`,
    since: 'En Tolvek® desde Mayo 2021',
  });
});
