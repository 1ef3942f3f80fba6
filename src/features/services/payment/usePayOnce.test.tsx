import { act, renderHook } from '@testing-library/react-native';
import { LONGEST_SILENCE } from '@/domain/mayHaveBeenDone';
import { queryClient, within } from '@/testing/within';
import { usePayOnce } from './usePayOnce';

jest.useFakeTimers();
afterEach(() => queryClient.clear());

it('leaves the ticket in front whose answer comes as the minute ends', async () => {
  const shown: string[] = [];
  const currentFlow = {
    pushToServiceAndChargesChargesResult: () => shown.push('ticket'),
    pushToServiceAndChargesPendingTransaction: () => shown.push('pending'),
  };
  let answer!: (result: object) => void;
  const ports = {
    useNavigation: () => ({ currentFlow }),
    useIsFocused: () => true,
    analytics: { setCurrentScreen: async () => undefined },
    servicePaymentRepository: { paymentTransaction: () => new Promise((resolve) => (answer = resolve)) },
  };
  const { result } = renderHook(() => usePayOnce({ billerId: 61, variantId: 610 }), within(ports));
  await act(async () => result.current.pay());
  await act(async () => {
    answer({ success: true, state: 'SUCCESS' });
    while (shown.length === 0) await Promise.resolve();
    // Nothing has been drawn since.
    jest.advanceTimersByTime(LONGEST_SILENCE);
  });
  expect(shown).toEqual(['ticket']);
});
