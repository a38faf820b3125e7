import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';

import { useLazyGetPinQuery } from '@/backend/locations/LocationEndpoints';
import { resetMapFilters, selectMapFilters, selectPins, setFavoriteLocation } from '@/backend/map';
import { useNavigate } from '@/core/navigation/useNavigate';
import { useWish } from '@/core/navigation/useWish';
import { useAppDispatch, type RootState } from '@/core/store';
import { useToast } from '@/design_system/components';
import type { Identifier } from '@/platform/backend-client';
import { useFindLocation } from '@/public-charging/map/useFindLocation';

/** Leads to the map, with the location's drawer open. */
export function useShowOnMap() {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const { navigateToMap } = useNavigate();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const findLocation = useFindLocation();
  const [readPin] = useLazyGetPinQuery();
  const { awaited, wishFor } = useWish<Identifier>();

  async function findPin(id: Identifier, signal: AbortSignal) {
    const shown = selectPins(getState()).find(({ properties }) => properties.id === id);
    if (shown) return shown;
    const reading = readPin(id);
    signal.addEventListener('abort', () => reading.abort());
    const pin = await reading.unwrap();
    // They would hide it again.
    if (pin && Object.keys(selectMapFilters(getState())).length) dispatch(resetMapFilters());
    return pin;
  }

  async function show(id: Identifier, signal: AbortSignal) {
    const locationDetails = await findLocation(id);
    if (signal.aborted) return;
    // A pin that has to be read takes the place of all others: only where it will be shown.
    const pin = locationDetails && (await findPin(id, signal));
    if (signal.aborted) return;
    if (!pin) throw new Error('The backend knows no such location.');
    dispatch(setFavoriteLocation({ pin, locationDetails }));
    navigateToMap();
  }

  return {
    /** The location that is on its way. */
    awaited,
    showOnMap: (id: Identifier) =>
      wishFor(id, (signal) =>
        show(id, signal).catch(() => {
          if (!signal.aborted) showErrorToast(t('common:generic-error.message'));
        }),
      ),
  };
}
