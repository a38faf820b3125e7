import { useLazyGetLocationByEvseIdentifierQuery } from '@/backend/locations/LocationEndpoints';
import { getEvseByIdentifier } from '@/backend/map';
import {
  SessionCacheKeys,
  useStartSessionMutation,
  useUpdateSessionMutation,
  type SessionStartError,
} from '@/backend/session';
import { EVSEStatusEnum, type ChargingSessionSchema } from '@/platform/backend-client';

type Session = Partial<Pick<ChargingSessionSchema, 'id' | 'evseId' | 'evseStatus'>>;

const smartCharging = { enabled: false };

/** Lets an optimised charge go on at full power. One that has reached its end begins anew. */
export function useBoostSession({ id, evseId, evseStatus }: Session = {}) {
  const [start] = useStartSessionMutation({ fixedCacheKey: SessionCacheKeys.StartSession });
  const [update, updating] = useUpdateSessionMutation();
  const [findLocation, finding] = useLazyGetLocationByEvseIdentifierQuery();

  /** Sessions name their EVSE as drivers read it; a start wants its id. */
  async function startAgain(identifier: string) {
    const { data } = await findLocation(identifier, true);
    const evse = getEvseByIdentifier(identifier, data?.locations?.[0]?.zones);
    if (evse) void start({ evseId: Number(evse.id), smartCharging });
  }

  async function boost() {
    if (!id || !evseId) return;
    if (evseStatus === EVSEStatusEnum.Finishing) await startAgain(evseId);
    else await update({ sessionId: id, smartCharging });
  }

  return {
    handleBoostSession: boost,
    isLoadingUpdateSession: updating.isLoading || finding.isFetching,
    hasUpdateSessionError: updating.isError || finding.isError,
    boostError: (updating.error ?? (finding.isError ? {} : undefined)) as
      SessionStartError | undefined,
    resetUpdateSession() {
      updating.reset();
      finding.reset();
    },
  };
}
