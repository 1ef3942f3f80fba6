import { act, renderHook } from '@testing-library/react-native';
import { NetworkError, UnknownError } from '@/domain/errors';
import { SentDepositsProvider } from '@/state/holders/sentDeposits';
import { NetworkProvider } from '@/state/network';
import { aSession, queryClient, within } from '@/testing/within';
import { useRegisterDeposit } from './useRegisterDeposit';

afterEach(() => queryClient.clear());

const date = new Date('2024-01-15T12:00:00');
const values = { bankId: { key: '', value: '2' }, reference: '0042', amount: '$ 100.00', date, time: '12:00:00' };

/** How the service takes a deposit, and whether its list can be read before and after. */
type Press = [outcome: 'yes' | 'no' | 'busy' | 'lost' | 'neverSent', ...unreadable: ('before' | 'after')[]];

/** One such deposit is listed from the start. Gives what each press was told, and how many were sent. */
async function told(presses: Press[]) {
  const list = [{ amount: 100, reference: '0042' }];
  const outcomes: string[] = [];
  let sent = 0;
  let [outcome, ...unreadable]: Press = ['yes'];
  let moment: 'before' | 'after' = 'before';
  const servicePaymentRepository = {
    getDepositList: async () => {
      if (unreadable.includes(moment)) throw new NetworkError();
      return [{ date: '2024-01-15', list: [...list] }];
    },
    bankDeposit: async () => {
      sent += 1;
      moment = 'after';
      if (outcome === 'yes' || outcome === 'lost') list.push({ amount: 100, reference: '0042' });
      if (outcome === 'busy') throw new UnknownError(undefined, 503);
      if (outcome === 'lost' || outcome === 'neverSent') throw new NetworkError();
      return { success: outcome === 'yes', message: '' };
    },
  };
  const currentFlow = {
    pushToServiceAndChargesRegisterPaymentSuccess: () => outcomes.push('registered'),
    pushToServiceAndChargesRegisterPaymentError: () => outcomes.push('failed'),
  };
  const { auth } = aSession();
  const ports = { servicePaymentRepository, auth, useNavigation: () => ({ currentFlow }), useIsFocused: () => true };
  const { result } = renderHook(
    useRegisterDeposit,
    within(ports, SentDepositsProvider, ({ children }) => (
      <NetworkProvider client={queryClient}>{children}</NetworkProvider>
    )),
  );
  for (const press of presses) {
    [outcome, ...unreadable] = press;
    moment = 'before';
    await act(async () => result.current.register({ ...values }));
  }
  return [outcomes.join(), sent];
}

it.each<[Press[], string, number]>([
  [[['no']], 'failed', 1],
  [[['busy']], 'failed', 1],
  [[['neverSent']], 'failed', 1],
  [[['lost']], 'registered', 1],
  [[['lost', 'after'], ['no']], 'failed,registered', 1],
  [
    [
      ['lost', 'after'],
      ['no', 'before'],
    ],
    'failed,registered',
    2,
  ],
  [[['neverSent'], ['no']], 'failed,failed', 2],
  [[['neverSent'], ['yes'], ['no']], 'failed,registered,failed', 3],
  [[['yes'], ['busy'], ['lost']], 'registered,failed,registered', 3],
  [[['no', 'before']], 'failed', 1],
  [[['lost', 'before']], 'registered', 1],
])('a deposit like one that is listed, taken as %j, is told as %s', async (presses, outcomes, sent) => {
  expect(await told(presses)).toEqual([outcomes, sent]);
});
