import { toggleDay } from './toggleDay';

it('tells the chosen work days in the order of the week', () => {
  expect(toggleDay(['FRIDAY'], 'MONDAY')).toEqual(['MONDAY', 'FRIDAY']);
  expect(toggleDay(['MONDAY'], 'MONDAY')).toEqual([]);
  expect(toggleDay(['SUNDAY'], 'TUESDAY')).toEqual(['TUESDAY']);
});
