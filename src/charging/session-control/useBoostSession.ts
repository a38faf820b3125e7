import { useLazyGetLocationByEvseIdentifierQuery } from '@/backend/locations/LocationEndpoints';
import { getEvseByIdentifier } from '@/backend/map';
import {
  useStartSessionMutation,
  useUpdateSessionMutation,
  type SessionStartError,
} from '@/backend/session';
import { EVSEStatusEnum, type ChargingSessionSchema } from '@/platform/backend-client';

type Session = Partial<Pick<ChargingSessionSchema, 'id' | 'evseId' | 'evseStatus'>>;

const smartCharging = { enabled: false };

/** Lets an optimised charge go on at full power. One that has reached its end begins anew. */
export function useBoostSession({ id, evseId, evseStatus }: Session = {}) {
  const [start, starting] = useStartSessionMutation();
  const [update, updating] = useUpdateSessionMutation();
  const [findLocation, finding] = useLazyGetLocationByEvseIdentifierQuery();

  /** Sessions name their EVSE as drivers read it; a start wants its id. */
  async function startAgain(identifier: string) {
    const { data } = await findLocation(identifier, true);
    const evse = getEvseByIdentifier(identifier, data?.locations?.[0]?.zones);
    if (evse) await start({ evseId: Number(evse.id), smartCharging });
  }

  async function boost() {
    if (!id || !evseId) return;
    if (evseStatus === EVSEStatusEnum.Finishing) await startAgain(evseId);
    else await update({ sessionId: id, smartCharging });
  }

  const requests = [finding, starting, updating];
  return {
    handleBoostSession: boost,
    isLoadingUpdateSession: requests.some(({ isLoading }) => isLoading) || finding.isFetching,
    hasUpdateSessionError: requests.some(({ isError }) => isError),
    boostError: (updating.error ?? starting.error ?? (finding.isError ? {} : undefined)) as
      SessionStartError | undefined,
    resetUpdateSession: () => requests.forEach(({ reset }) => reset()),
  };
}
