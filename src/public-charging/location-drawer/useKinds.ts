import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';

import type { EVSESchema } from '@/platform/backend-client';

/** Names for EVSEs' cards: those of one name are of one height. */
export function useKinds(evses: EVSESchema[]) {
  const { i18n } = useTranslation();
  const { width, fontScale } = useWindowDimensions();
  const kinds = new Map(
    evses.map((evse) => {
      const { connectors, currentType, maxPower, status, isAvailable, tariffId } = evse;
      const plugs = connectors.map(({ name }) => name);
      const session = [!!evse.startedAt, !!evse.socPercent];
      const content = [plugs, currentType, maxPower, status, isAvailable, tariffId, session];
      return [evse, JSON.stringify([i18n.language, width, fontScale, content])];
    }),
  );
  return (evse: EVSESchema) => kinds.get(evse)!;
}
