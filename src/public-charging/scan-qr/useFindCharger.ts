import { getEvseByIdentifier, mapToLocationsObj, setLocations } from '@/backend/map';
import { useLazyGetLocationByEvseIdentifierQuery } from '@/backend/locations';
import { useAppDispatch } from '@/core/store';

/** Finds the charge point that a code stands for; gives nothing for a code that fits none, or several. */
export function useFindCharger() {
  const dispatch = useAppDispatch();
  const [findLocation] = useLazyGetLocationByEvseIdentifierQuery();

  return async (code: string) => {
    const { data } = await findLocation(code);
    const [location, ...others] = data?.locations ?? [];
    if (!data || !location || others.length) return undefined;
    const evse = getEvseByIdentifier(data.evseIdentifier || code, location.zones);
    if (!evse) return undefined;

    // Whatever opens next reads the location and its prices there.
    const { locationsObj, tariffsObj } = mapToLocationsObj(data);
    dispatch(setLocations({ locations: locationsObj, tariffs: tariffsObj }));
    return { locationId: location.id, evseId: evse.id };
  };
}
