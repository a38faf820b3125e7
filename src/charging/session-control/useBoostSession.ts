import { useLazyGetLocationByEvseIdentifierQuery } from '@/backend/locations';
import { getEvseByIdentifier } from '@/backend/map';
import { useUpdateSessionMutation, type SessionStartError } from '@/backend/session';
import {
  EVSEStatusEnum,
  type ChargingSessionSchema,
  type SessionStartSchema,
} from '@/platform/backend-client';

type Session = ChargingSessionSchema | null | undefined;

const smartCharging = { enabled: false };

/** Lets an optimised charge go on at full power. One that has reached its end begins anew. */
export function useBoostSession(session: Session, start: (request: SessionStartSchema) => void) {
  const [update, updating] = useUpdateSessionMutation();
  const [findLocation, finding] = useLazyGetLocationByEvseIdentifierQuery();

  /** Sessions name their EVSE as drivers read it; a start wants its id. */
  async function startAgain(identifier: string) {
    const { data } = await findLocation(identifier, true);
    const evse = getEvseByIdentifier(identifier, data?.locations?.[0]?.zones);
    if (evse) start({ evseId: Number(evse.id), smartCharging });
  }

  async function boost() {
    if (!session) return;
    if (session.evseStatus === EVSEStatusEnum.Finishing) await startAgain(session.evseId);
    else await update({ sessionId: session.id, smartCharging });
  }

  return {
    boost,
    isLoading: updating.isLoading || finding.isFetching,
    isError: updating.isError || finding.isError,
    error: (updating.error ?? (finding.isError ? {} : undefined)) as SessionStartError | undefined,
    reset() {
      updating.reset();
      finding.reset();
    },
  };
}
