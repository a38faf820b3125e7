import { useEffect, useEffectEvent, useState } from 'react';

import {
  findNewTags,
  forgetTagBeingSetUp,
  useGetRfIdTagBeingSetUpQuery,
  useGetRfIdTagsQuery,
} from '@/backend/rfid/RfIdEndpoints';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppDispatch } from '@/core/store';
import { IdTagTypeEnum, type RfidCardSchema } from '@/platform/backend-client';

/**
 * Recognises the card that is held to a charger's reader. A live event tells of it; where that got lost,
 * it is the one that has come onto the account since.
 */
export function useHeldCard(onRead: (id: number | null) => void) {
  const dispatch = useAppDispatch();
  const { data: told } = useGetRfIdTagBeingSetUpQuery();
  const { data: cards = [], refetch } = useGetRfIdTagsQuery(IdTagTypeEnum.Rfid, useIfSignedIn());
  const [earlier, setEarlier] = useState<RfidCardSchema[]>();

  const heldId = earlier && (told?.id === undefined ? findNewTags(cards, earlier)[0]?.id : told.id);
  const report = useEffectEvent(onRead);
  useEffect(() => {
    if (heldId !== undefined) report(heldId);
  }, [heldId]);

  return {
    /** What has been read before doesn't count. */
    forgetCard: () => dispatch(forgetTagBeingSetUp()),

    /** Asks the backend. `isNone` says that no card has come. */
    async lookForNone() {
      const { data, error } = await refetch();
      if (error || !data) return { isNone: false, error };
      setEarlier((known) => known ?? data);
      return { isNone: !earlier || !findNewTags(data, earlier).length };
    },
  };
}
