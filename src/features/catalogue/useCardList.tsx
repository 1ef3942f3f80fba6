/*
 * Holds the state that the cards of a list share with the favourite notice and the basket bar. The
 * cards get the setters, and the two elements read the values.
 */
import { useState } from 'react';
import { UndoNotification } from '@/components/notices/UndoNotification';
import { useUserLocationId } from '@/state/session';
import { BasketBar } from './BasketBar';

/** What a list tells its cards, and the two things that they bring up over it. */
export function useCardList(presentationSource: string) {
  const { userLocationId } = useUserLocationId();
  const [addQuantityCount, setAddQuantityCount] = useState(false);
  const [isNoticeShown, setIsNoticeShown] = useState(false);
  // The elements are only made here: the caller has to render both, or what the cards set stays
  // unseen.
  return {
    card: { userLocationId, presentationSource, setAddQuantityCount, setIsFavoriteNotificationShown: setIsNoticeShown },
    favoriteNotice: (
      <UndoNotification.Favorite isNotificationShown={isNoticeShown} setIsNotificationShown={setIsNoticeShown} />
    ),
    basketBar: <BasketBar addQuantityCount={addQuantityCount} setAddQuantityCount={setAddQuantityCount} />,
  };
}
