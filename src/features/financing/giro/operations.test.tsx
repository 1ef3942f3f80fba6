import { act, renderHook, waitFor } from '@testing-library/react-native';
import { queryClient, within } from '@/testing/within';
import { GiroQueryKeys, useGetGiroPersonalInformation, useUpdateGiroPersonalInformation } from './operations';

afterEach(() => queryClient.clear());

test('a save that is answered after the session has ended leaves nothing for the next shop', async () => {
  const answers: ((answer: object) => void)[] = [];
  const giroInterfaceRepository = { updateGiroPersonalInformation: () => new Promise((give) => answers.push(give)) };
  const { result } = renderHook(useUpdateGiroPersonalInformation, within({ giroInterfaceRepository }));

  async function recordAfterSaving(firstName: string, meanwhile?: () => void) {
    act(() => void result.current.updateGiroPersonalInformation({ prospect: { firstName } }));
    await waitFor(() => expect(answers).toHaveLength(1));
    meanwhile?.();
    answers.pop()!({ message: 'saved' });
    await waitFor(() =>
      expect(result.current).toMatchObject({ isSuccess: true, variables: { prospect: { firstName } } }),
    );
    return queryClient.getQueryData([GiroQueryKeys.GET_GIRO_PERSONAL_INFORMATION]);
  }

  expect(await recordAfterSaving('Elena')).toEqual({ onboarding: { prospect: { firstName: 'Elena' } } });
  expect(await recordAfterSaving('Helena', () => queryClient.clear())).toBeUndefined();
});

test('a read that began before a save does not bring the older record back', async () => {
  const record = (firstName: string) => ({ onboarding: { prospect: { firstName } } });
  let answerRead: (record: object) => void = () => undefined;
  const giroInterfaceRepository = {
    getGiroPersonalInformation: () => new Promise((give) => (answerRead = give)),
    updateGiroPersonalInformation: async () => ({ message: 'saved' }),
  };
  const useBoth = () => ({ read: useGetGiroPersonalInformation('1'), write: useUpdateGiroPersonalInformation() });
  const { result } = renderHook(useBoth, within({ giroInterfaceRepository }));
  await act(() => result.current.write.updateGiroPersonalInformation(record('Helena').onboarding));
  await act(async () => answerRead(record('Elena')));
  expect(result.current.read).toMatchObject({ isFetching: false, data: record('Helena') });
});
