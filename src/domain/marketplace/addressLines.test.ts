import { addressToLines } from './addressLines';

const address = { street: 'Pino', number: '12', colonyOrNeighborhood: 'Centro', zipCode: '06000', city: 'Toluca' };

test.each([
  [{}, ['Pino, No. 12.', 'Col Centro', 'CP 06000, Toluca']],
  [{ city: undefined, number: '', colonyOrNeighborhood: '' }, ['Pino.', 'CP 06000']],
])('an address without %j leaves those parts out with their commas', (missing, lines) => {
  expect(addressToLines({ ...address, ...missing })).toEqual(lines);
});
