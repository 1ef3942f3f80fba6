import { act, renderHook, waitFor } from '@testing-library/react-native';
import { object } from 'yup';
import type { GiroOnboarding, GiroOnboardingChange } from '@/domain/financing/giro';
import { queryClient, within } from '@/testing/within';
import { GiroQueryKeys, useGetGiroPersonalInformation, useUpdateGiroPersonalInformation } from './operations';
import { useSavedForm } from './useSavedForm';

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

test('fields that are left during a slow save are saved together, as they stand when it has ended', async () => {
  const names: (string | undefined)[] = [];
  const answers: ((answer: object) => void)[] = [];
  const giroInterfaceRepository = {
    updateGiroPersonalInformation: ({ prospect }: GiroOnboardingChange) => {
      names.push(prospect?.firstName);
      return new Promise((give) => answers.push(give));
    },
  };
  const application = { onboarding: { prospect: {} } as GiroOnboarding, isReading: false, isRead: true };
  const form = { screen: '', schema: object(), valuesOf: () => ({ firstName: '' }), choices: [] };
  const { result } = renderHook(
    () => useSavedForm(application, { ...form, prospectOf: (values) => values }),
    within({ giroInterfaceRepository }),
  );
  const { saveField, change, save } = result.current;
  await waitFor(() => expect(answers).toHaveLength(1));
  for (const name of ['H', 'He']) {
    change('firstName', name);
    await act(async () => saveField('firstName'));
  }
  const isOver = save();
  change('firstName', 'Helena');
  await act(async () => answers[0]!({}));
  await waitFor(() => expect(answers).toHaveLength(2));
  expect(names).toEqual(['', 'Helena']);
  await act(async () => answers[1]!({ message: 'saved' }));
  expect(await isOver).toEqual({ message: 'saved' });
});
