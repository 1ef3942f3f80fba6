import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { HttpFailure } from '@/infrastructure/http/failures';
import type { Crashlytics } from '@/ports/tracking';
import { ErrorBusProviderApp, useErrorBus, useHandleGlobalError } from '@/state/errorBus';
import { createQueryClient } from '@/state/queryClient';

const crashlytics = { recordError: () => undefined } as unknown as Crashlytics;
const wrapper = ({ children }: { children: ReactNode }) => (
  <ErrorBusProviderApp crashlytics={crashlytics}>{children}</ErrorBusProviderApp>
);

it.each([
  { answer: undefined, attempts: 2, code: 'NETWORK_ERROR' },
  { answer: { status: 500, body: {} }, attempts: 1, code: 'UNKNOWN' },
])('a client that fails in its own words is asked $attempts times and told as $code', async (row) => {
  const queryFn = jest.fn().mockRejectedValue(new HttpFailure(row.answer));
  const error = await createQueryClient()
    .fetchQuery({ queryKey: ['holidays'], queryFn, retryDelay: 0, gcTime: 0 })
    .catch((failure: unknown) => failure);
  const { result } = renderHook(() => ({ ...useHandleGlobalError(), ...useErrorBus() }), { wrapper });
  act(() => result.current.handleGlobalError({ error, screen: 'HOME' }));
  expect(queryFn).toHaveBeenCalledTimes(row.attempts);
  expect(result.current.errors).toMatchObject([{ code: row.code }]);
});
