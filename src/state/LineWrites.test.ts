import { LineWrites } from './LineWrites';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function someWrites() {
  const sent: string[] = [];
  const writes = new LineWrites(() => undefined);
  /** Answered after a second. */
  const write =
    (name: string, succeeds = true) =>
    () => {
      sent.push(name);
      return new Promise<boolean>((resolve) => setTimeout(resolve, 1000, succeeds));
    };
  return { sent, writes, write };
}

test('presses are gathered by direction, and the last one is written last', async () => {
  const { sent, writes, write } = someWrites();
  writes.press('rice', 'add', 12, write('12'));
  writes.press('rice', 'lower', 6, write('6'));
  writes.press('rice', 'add', 12, write('12 again'));
  await jest.advanceTimersByTimeAsync(1400);
  expect([sent, writes.pressed('rice')]).toEqual([['6'], 12]);
  await jest.advanceTimersByTimeAsync(1100);
  expect([sent, writes.pressed('rice')]).toEqual([['6', '12 again'], undefined]);
});

test('a plus after the last minus counts, also while the line is being taken out', async () => {
  const { sent, writes, write } = someWrites();
  writes.press('rice', 'lower', 0, write('0'));
  await jest.advanceTimersByTimeAsync(600);
  writes.press('rice', 'add', 6, write('6'));
  await jest.runAllTimersAsync();
  expect(sent).toEqual(['0', '6']);
});

test('the trash and the emptying drop waiting presses, and a removal is sent once unless it was refused', async () => {
  const { sent, writes, write } = someWrites();
  writes.press('rice', 'add', 12, write('rice'));
  writes.press('oil', 'add', 12, write('oil'));
  writes.remove('rice', write('removal', false));
  writes.remove('rice', write('second removal'));
  writes.dropWaiting();
  writes.press('rice', 'add', 12, write('a plus that came with the trash'));
  await jest.runAllTimersAsync();
  expect(sent).toEqual(['removal']);
  writes.press('rice', 'add', 12, write('a plus after the refusal'));
  await jest.runAllTimersAsync();
  expect(sent).toHaveLength(2);
});

test('going on sends what waits at once, and hears of a failure', async () => {
  const { writes, write } = someWrites();
  writes.press('rice', 'add', 12, write('rice', false));
  const settled = writes.settle();
  await jest.advanceTimersByTimeAsync(1000);
  expect([await settled, await writes.settle()]).toEqual([false, true]);
});
