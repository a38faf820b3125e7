import { useEffect, useState } from 'react';

import { devicePosition, type Position } from '@/platform/location';

/** Where the driver is now, once he was found: he drives on while the app is open. */
export function useNewestPosition(found?: Position | null) {
  const [newest, setNewest] = useState<Position>();
  const isFound = !!found;
  useEffect(() => (isFound ? devicePosition.watch(setNewest) : undefined), [isFound]);
  return newest ?? found ?? undefined;
}
