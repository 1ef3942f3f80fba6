/*
 * Saves the form so that pressing save again after a lost answer does not make a second profile.
 * With a known id the profile is updated; otherwise it is created under an id made on the device,
 * which can be looked for in the list later. Ids with an unclear outcome stay in `unanswered` for
 * as long as the screen is mounted.
 */
import { useRef } from 'react';
import type { BillingProfile } from '@/domain/billing';
import { DomainError } from '@/domain/errors';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import { BasketCheckoutFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation, useRandom } from '@/ports/accessors';
import { useCreateBillingProfiles, useFetchBillingProfiles, useUpdateBillingProfiles } from '@/state/billing';
import { useHandleGlobalError } from '@/state/errorBus';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useGetUserInformation } from '@/state/session';
import type { ProfileForm } from './profiles';

/** Creates a profile, or replaces the one with `editedId`, and goes back. */
export function useSaveProfile(editedId?: string) {
  const { currentFlow } = useNavigation(RootFlowName.BASKET_CHECKOUT);
  const { random } = useRandom();
  const { userInformation } = useGetUserInformation();
  const { createBillingProfiles } = useCreateBillingProfiles();
  const { updateBillingProfiles } = useUpdateBillingProfiles();
  // Used only for reading on demand, when an id is looked for or the list has to catch up.
  const { refetch } = useFetchBillingProfiles({ enabled: false });
  const { handleGlobalError } = useHandleGlobalError();
  const { hasLeft, leave } = useLeaving();
  /** The ids of creations that got no answer. Only two profiles fit and none can be deleted: none is made twice. */
  const unanswered = useRef<string[]>([]);

  async function findUnanswered() {
    if (unanswered.current.length === 0) return undefined;
    // A failed read must throw: taken for "not found", it would lead to a second creation.
    const { data } = await refetch({ throwOnError: true });
    return data?.profiles.find(({ profileId }) => unanswered.current.includes(profileId))?.profileId;
  }

  async function store(fields: Omit<BillingProfile, 'profileId'>) {
    // Suppose a creation gets no answer and its id is not in the list yet, so the save fails. On
    // the next press the id is there, and that profile is updated with the newest fields.
    const knownId = editedId ?? (await findUnanswered());
    if (knownId) return updateBillingProfiles({ ...fields, profileId: knownId });

    const profileId = random.uuid();
    return createBillingProfiles({ ...fields, profileId }).catch(async (error: unknown) => {
      // An error that rules out a stored profile goes straight on, and its id is not remembered.
      if (!mayHaveBeenDone(error)) throw error;
      unanswered.current.push(profileId);
      // If the id is in the list, the creation did succeed and the error is dropped.
      if (!(await findUnanswered())) throw error;
    });
  }

  /** The delivery step has read its list already, too early. */
  const readIfLeft = () => hasLeft() && void refetch();

  return useSubmit(async (form: ProfileForm) => {
    // Without the user's data nothing is sent and the form stays open.
    if (!userInformation) return;
    try {
      await store({ ...form, shopkeeperNetsuiteId: userInformation.shopNetsuiteId ?? '' });
    } catch (error) {
      console.error(editedId ? 'we cannot update billing profile' : 'we cannot create billing profile', nameOf(error));
      handleGlobalError({ error, screen: BasketCheckoutFlowScreen.REQUEST_INVOICE });
      // Needed after a failure too, since the profile may have been stored all the same.
      readIfLeft();
      return;
    }
    readIfLeft();
    leave(() => currentFlow.goToPreviousScreen());
  });
}

/** Without the message, which may quote the fiscal data. */
const nameOf = (error: unknown) => (error instanceof DomainError ? error.code : 'UNKNOWN');
