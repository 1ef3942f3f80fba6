import { parseAddress } from './parseAddress';

const whole = { street: 'Hidalgo', number: '15', colonyOrNeighborhood: 'Centro', city: 'Cholula', state: 'Puebla' };

it.each([
  { change: {}, line: 'Hidalgo 15, Centro, Cholula, Puebla' },
  { change: { colonyOrNeighborhood: { value: 'La Paz' } }, line: 'Hidalgo 15, La Paz, Cholula, Puebla' },
  { change: { number: '' }, line: 'Hidalgo Centro, Cholula, Puebla' },
  { change: { colonyOrNeighborhood: undefined, city: '' }, line: 'Hidalgo 15, Puebla' },
])('writes $line', ({ change, line }) => expect(parseAddress({ ...whole, ...change })).toBe(line));
