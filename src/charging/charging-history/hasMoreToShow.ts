import type {
  ProfileSessionStatsResultSchema,
  SessionHistorySchema,
} from '@/platform/backend-client';

interface Filters {
  showHome: boolean;
  showPublic: boolean;
}

/** In kWh: sums are rounded. */
const TOLERANCE = 0.1;

/**
 * Whether further pages can bring anything that the filters let through. The backend can't be asked for these
 * alone, but it tells how much energy they have taken together.
 */
export function hasMoreToShow(
  shown: SessionHistorySchema[],
  { showHome, showPublic }: Filters,
  energy?: ProfileSessionStatsResultSchema['energy'],
) {
  if (!energy) return showHome || showPublic;
  const wanted =
    (showHome ? Number(energy.personal_kwh) : 0) + (showPublic ? Number(energy.public_kwh) : 0);
  const held = shown.reduce((sum, { session }) => sum + session.energy / 1000, 0);
  return wanted - held > TOLERANCE;
}
