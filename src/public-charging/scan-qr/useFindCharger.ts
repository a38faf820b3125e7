import { useStore } from 'react-redux';

import { useLazyGetLocationByEvseIdentifierQuery } from '@/backend/locations/LocationEndpoints';
import { getEvseByIdentifier, mapToLocationsObj, selectMisses, setLocations } from '@/backend/map';
import { getResponseStatus, isTooOften } from '@/core/api';
import { useAppDispatch, type RootState } from '@/core/store';
import { RequestError, type EvseIdentifier } from '@/platform/backend-client';

/** Finds the charge point that a code stands for. `isUnknown` says that the code fits none, or several. */
export function useFindCharger() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const [findLocation] = useLazyGetLocationByEvseIdentifierQuery();

  return async (code: string) => {
    const misses = selectMisses(getState());
    const { data, error } = await findLocation(code);
    // With a failure comes what was found the last time, and that is old.
    if (error || !data) return { isUnknown: !error || isCodeAtFault(error) };
    const [location, ...others] = data.locations;
    const evse = getEvseByIdentifier(
      data.evseIdentifier || (code as EvseIdentifier),
      location?.zones,
    );
    if (!location || others.length || !evse) return { isUnknown: true };

    // Whatever opens next reads the location and its prices there.
    const { locationsObj, tariffsObj } = mapToLocationsObj(data);
    // Where the phone has been away meanwhile, it is read anew there.
    const asked = misses === selectMisses(getState()) ? [String(location.id)] : [];
    dispatch(setLocations({ locations: locationsObj, tariffs: tariffsObj, asked }));
    return { isUnknown: false, charger: { locationId: location.id, evseId: evse.id } };
  };
}

/** Otherwise it lies with the backend or the way there, or nobody has looked for the code. */
const isCodeAtFault = (error: unknown) =>
  error instanceof RequestError &&
  error.code === 'ERR_BAD_REQUEST' &&
  !isTooOften(error) &&
  // The login is over.
  getResponseStatus(error) !== 401;
