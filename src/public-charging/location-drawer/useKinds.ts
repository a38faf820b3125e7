import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';

import type { EVSESchema } from '@/platform/backend-client';

/** Names for EVSEs' cards: those of one name are of one height. */
export function useKinds(evses: EVSESchema[]) {
  const { i18n } = useTranslation();
  const { width, fontScale } = useWindowDimensions();
  const kinds = new Map(
    evses.map((evse) => {
      // Whatever an EVSE tells may be a further row of its card, but for what each has for itself.
      const names = { id: '', identifier: '', emi3Identifier: '', roamingEvseId: '' };
      const session = { startedAt: !!evse.startedAt, socPercent: !!evse.socPercent };
      const content = { ...evse, ...names, ...session };
      return [evse, JSON.stringify([i18n.language, width, fontScale, content])];
    }),
  );
  return (evse: EVSESchema) => kinds.get(evse)!;
}
