import { act, renderHook } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { NetworkError, UnknownError } from '@/domain/errors';
import { SentDepositsProvider } from '@/state/holders/sentDeposits';
import { NetworkProvider } from '@/state/network';
import { aSession, queryClient, within } from '@/testing/within';
import { useRegisterDeposit } from './useRegisterDeposit';

afterEach(() => queryClient.clear());

const date = new Date('2024-01-15T12:00:00');
/** In the evening, when the day in UTC is already the next. */
const values = { bankId: { key: '', value: '2' }, reference: '0042', amount: '$ 100.00', date, time: '20:00:00' };

/** How the service takes a deposit, when its list can't be read, and whether the deposit is the next day's. */
type Press = [outcome: 'yes' | 'no' | 'busy' | 'lost' | 'neverSent', ...also: ('before' | 'after' | 'nextDay')[]];

/** One such deposit is listed from the start. Gives what each press was told, and how many were sent. */
async function told(presses: Press[]) {
  const list = [{ amount: 100, reference: '0042' }];
  const nextList: typeof list = [];
  const outcomes: string[] = [];
  let sent = 0;
  let [outcome, ...also]: Press = ['yes'];
  let moment: 'before' | 'after' = 'before';
  const servicePaymentRepository = {
    getDepositList: async () => {
      if (also.includes(moment)) throw new NetworkError();
      return [
        { date: '2024-01-15', list: [...list] },
        { date: '2024-01-16', list: [...nextList] },
      ];
    },
    bankDeposit: async () => {
      sent += 1;
      moment = 'after';
      const day = also.includes('nextDay') ? nextList : list;
      if (outcome === 'yes' || outcome === 'lost') day.push({ amount: 100, reference: '0042' });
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
    [outcome, ...also] = press;
    moment = 'before';
    const day = also.includes('nextDay') ? addDays(date, 1) : date;
    await act(async () => result.current.register({ ...values, date: day }));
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
  [[['busy'], ['yes', 'nextDay'], ['busy']], 'failed,registered,failed', 3],
  [[['yes'], ['lost', 'before', 'nextDay']], 'registered,registered', 2],
  [[['no', 'before']], 'failed', 1],
  [[['lost', 'before']], 'registered', 1],
])('a deposit like one that is listed, taken as %j, is told as %s', async (presses, outcomes, sent) => {
  expect(await told(presses)).toEqual([outcomes, sent]);
});
