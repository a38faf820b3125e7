import { api } from '@/core/api';
import { integrationConfiguration } from '@/core/configuration';
import { pageOrigin } from '@/platform/page-origin';

/** Whoever asks for a place's details with this key sees the last answer to anybody. */
export const MapPlacesCacheKeys = { GetDetails: 'GetDetails' } as const;

interface PlacesQuestion {
  searchText: string;
  googleApiKey: string;
  /** Metres */
  radius: number;
  language: string;
  /** Latitude and longitude, joined by a comma; empty when unknown. */
  location: string;
}

interface PlacesAnswer {
  predictions?: { place_id: string; description: string }[];
}

interface PlaceDetailsAnswer {
  result?: { geometry?: { location?: { lat: number; lng: number } } };
}

/** A web service of its own. It answers no pages of other hosts: in a browser the app's server asks it. */
const toAddress = (path: string, query: string[]) => {
  const host = pageOrigin ?? integrationConfiguration.google?.placesHost;
  return `${host ?? 'https://maps.googleapis.com'}/maps/api/place/${path}/json?${query.join('&')}`;
};

export const MapPlacesEndpoints = api.injectEndpoints({
  endpoints: (build) => ({
    getGooglePlaces: build.query<PlacesAnswer, PlacesQuestion>({
      query: ({ searchText, googleApiKey, radius, language, location }) =>
        toAddress('autocomplete', [
          `key=${googleApiKey}`,
          `input=${encodeURIComponent(searchText)}`,
          `radius=${radius}`,
          `language=${language}`,
          `location=${location}`,
        ]),
    }),

    getGooglePlaceDetails: build.mutation<
      PlaceDetailsAnswer,
      { placeId: string; googleApiKey: string }
    >({
      query: ({ placeId, googleApiKey }) =>
        toAddress('details', [`key=${googleApiKey}`, `place_id=${placeId}`]),
    }),
  }),
});

export const { useGetGooglePlaceDetailsMutation, useLazyGetGooglePlacesQuery } = MapPlacesEndpoints;
