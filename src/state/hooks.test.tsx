import { useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { aSession, queryClient, within } from '@/testing/within';
import { named } from './operations';
import { useBasketAttempt } from './useBasketAttempt';
import { useOnce } from './useOnce';
import { useSubmit } from './useSubmit';

afterEach(() => queryClient.clear());

it('does work once, when it is due, although effects run twice', () => {
  const work = jest.fn();
  const { rerender } = renderHook((isDue: boolean) => useOnce(work, isDue), {
    initialProps: true,
    wrapper: StrictMode,
  });
  rerender(false);
  rerender(true);
  expect(work).toHaveBeenCalledTimes(1);
});

it('takes two presses before the next drawing for one, and a later press anew', async () => {
  const send = jest.fn(async () => undefined);
  const { result } = renderHook(() => useSubmit(send));
  const { submit } = result.current;
  await act(async () => [submit(), submit()]);
  expect(send).toHaveBeenCalledTimes(1);
  await act(async () => submit());
  expect(send).toHaveBeenCalledTimes(2);
});

it("hands on a read's whole state when it is spread", async () => {
  const { result } = renderHook(
    () => ({ ...named('total', useQuery({ queryKey: ['total'], queryFn: async () => 5 })) }),
    within({}),
  );
  await waitFor(() => expect(result.current).toMatchObject({ total: 5, isSuccess: true }));
});

it('does not send a change of the basket that waited until the next shop had signed in', async () => {
  const { auth, change } = aSession('SHOPKEEPER');
  const { result } = renderHook(() => useBasketAttempt(), within({ auth }));
  const attempt = result.current;
  const send = jest.fn(async () => undefined);
  await change(undefined);
  await change('SHOPKEEPER');
  expect([await attempt(send), send.mock.calls]).toEqual([false, []]);
});
