import { act, renderHook } from '@testing-library/react-native';
import { useContext } from 'react';
import type { PragaStatus, TPVStatus } from '@/domain/sales/cardTerminal';
import { aSession, within } from '@/testing/within';
import { AmountsProvider, useAmountsContext } from './amounts';
import { PragaStatusProvider, TPVStatusProvider, usePragaContext, useTPVStatusContext } from './cardTerminal';
import { IntervalContext, IntervalProvider } from './interval';
import { IsBillingRequestedProvider, useIsBillingRequestedContext } from './isBillingRequested';
import { NetsuiteIdProvider, useNetsuiteIdContext } from './netsuiteId';

it("leaves the next shop nothing of the former one's: client number, merchant, terminal, invoice choice, amounts", async () => {
  const { auth, change } = aSession('SHOPKEEPER');
  const { result } = renderHook(
    () => ({
      ...useNetsuiteIdContext(),
      ...usePragaContext(),
      ...useTPVStatusContext(),
      ...useIsBillingRequestedContext(),
      ...useAmountsContext(),
    }),
    within(
      { auth },
      NetsuiteIdProvider,
      PragaStatusProvider,
      TPVStatusProvider,
      IsBillingRequestedProvider,
      AmountsProvider,
    ),
  );
  const held = () => [result.current.netsuiteId, result.current.pragaStatus, result.current.tpvStatus];
  act(() => {
    result.current.setId('MTY2001');
    result.current.setPragaStatus({ registered: true } as PragaStatus);
    result.current.setTPVStatus({ connected: true } as TPVStatus);
    result.current.request();
    result.current.addAmount(1000);
  });
  expect(held()).toEqual(['MTY2001', { registered: true }, { connected: true }]);
  expect(result.current).toMatchObject({ isBillingRequested: true, totalAmount: 1000 });

  await change(undefined);
  expect(held()).toEqual([undefined, undefined, undefined]);
  expect(result.current).toMatchObject({ isBillingRequested: false, amounts: [], totalAmount: 0 });

  // The former shop's registration is answered after its sign-out.
  act(() => result.current.setPragaStatus({ registered: true } as PragaStatus));
  await change('SHOPKEEPER');
  expect(held()).toEqual([undefined, undefined, undefined]);
});

it('keeps the total equal to the amounts, but for the one that is being typed', () => {
  const { result } = renderHook(useAmountsContext, within({ auth: aSession('SHOPKEEPER').auth }, AmountsProvider));
  act(() => [1000, 2500].forEach(result.current.addAmount));
  expect(result.current).toMatchObject({ amounts: [1000, 2500], totalAmount: 3500 });
  act(() => result.current.setTotal(700));
  expect(result.current).toMatchObject({ amounts: [1000, 2500], totalAmount: 700 });
  act(() => result.current.removeAmount(0));
  expect(result.current).toMatchObject({ amounts: [2500], totalAmount: 2500 });
  act(() => result.current.removeAllAmounts());
  expect(result.current).toMatchObject({ amounts: [], totalAmount: 0 });
});

it('counts down to nought, and is ready again a second later, when it is told so, and for the next shop', async () => {
  const { auth, change } = aSession('SHOPKEEPER');
  jest.useFakeTimers();
  const { result } = renderHook(() => useContext(IntervalContext), within({ auth }, IntervalProvider));
  const after = (seconds: number) => {
    act(() => jest.advanceTimersByTime(seconds * 1000));
    return [result.current.status, result.current.counter];
  };
  act(() => result.current.setStatus(false));
  expect([after(1), after(29), after(1)]).toEqual([
    [false, 29],
    [false, 0],
    [true, 30],
  ]);

  act(() => result.current.setStatus(false));
  expect(after(18)).toEqual([false, 12]);
  // The phone sleeps, and its timers with it.
  jest.setSystemTime(Date.now() + 7000);
  expect(after(1)).toEqual([false, 4]);
  act(() => result.current.setStatus(true));
  expect(after(5)).toEqual([true, 30]);

  act(() => result.current.setStatus(false));
  await change(undefined);
  expect(after(1)).toEqual([true, 30]);
  jest.useRealTimers();
});
