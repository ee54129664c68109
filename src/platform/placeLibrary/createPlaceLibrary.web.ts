/*
 * Finds addresses and their components with the Google Maps places library in a browser. Both
 * methods of the returned object first await `load`, which hands every caller the same promise.
 * Behind it, `importPlaces` adds the service's script where `window.google` is missing, and then
 * imports the library. A failed load clears the shared promise, so the next call starts over.
 */
import { inTime } from '@/platform/inTime';
import type { PlaceLibrary } from './PlaceLibrary';

type Prediction = {
  placeId: string;
  mainText?: { text: string } | null;
  secondaryText?: { text: string } | null;
};
type Component = { longText: string | null; shortText: string | null; types: string[] };

/** What is used of the service's library. */
type Library = {
  AutocompleteSuggestion: {
    fetchAutocompleteSuggestions: (request: {
      input: string;
      includedPrimaryTypes: string[];
      includedRegionCodes: string[];
    }) => Promise<{ suggestions: { placePrediction: Prediction | null }[] }>;
  };
  Place: new (options: {
    id: string;
  }) => {
    addressComponents?: Component[];
    fetchFields: (request: { fields: string[] }) => Promise<unknown>;
  };
};

declare global {
  interface Window {
    google?: { maps: { importLibrary: (name: 'places') => Promise<unknown> } };
    onPlaceLibraryLoad?: () => void;
  }
}

const ADDRESSES = {
  includedPrimaryTypes: ['street_address', 'premise', 'subpremise', 'route'],
  includedRegionCodes: ['us', 'pr'],
};

/** Loads the library when an address is first searched for, and again after a failure. */
export function createPlaceLibrary(key: string): PlaceLibrary | undefined {
  let loading: Promise<Library> | undefined;
  const load = () => {
    // Calls made while the library loads join the same promise, so the script isn't added for
    // each. The error is thrown on, since those who wait must hear of it, too.
    loading ??= inTime(importPlaces(key)).catch((error) => {
      loading = undefined;
      throw error;
    });
    return loading;
  };

  return {
    findAddresses: async (input) => {
      const { AutocompleteSuggestion } = await load();
      const { suggestions } = await AutocompleteSuggestion.fetchAutocompleteSuggestions({
        input,
        ...ADDRESSES,
      });
      // A suggestion without a place gives an empty list, which `flatMap` drops: of two
      // suggestions, one of them null, one row remains.
      return suggestions.flatMap(({ placePrediction }) =>
        placePrediction
          ? {
              placeId: placePrediction.placeId,
              header: placePrediction.mainText?.text,
              subheader: placePrediction.secondaryText?.text,
              isDefault: false,
            }
          : [],
      );
    },
    getAddressComponents: async (id) => {
      const { Place } = await load();
      const place = new Place({ id });
      // The fields are filled in on `place` itself, so reading them before this is done would give
      // an empty list.
      await inTime(place.fetchFields({ fields: ['addressComponents'] }));
      return (place.addressComponents ?? []).map(({ longText, shortText, types }) => ({
        long_name: longText ?? '',
        short_name: shortText ?? '',
        types,
      }));
    },
  };
}

const loadScript = (key: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    const query = new URLSearchParams({
      key,
      loading: 'async',
      callback: 'onPlaceLibraryLoad',
    });
    // Set before the script is added, because the service calls it by the name in the `callback`
    // parameter.
    window.onPlaceLibraryLoad = resolve;
    script.src = `https://maps.googleapis.com/maps/api/js?${query}`;
    script.onerror = () => {
      // Without this, each further attempt would leave another dead tag in the page.
      script.remove();
      reject(new Error('The library of the maps service could not be loaded'));
    };
    document.head.append(script);
  });

async function importPlaces(key: string): Promise<Library> {
  // Skipped where the global is there already, for instance when an earlier script came after its
  // caller had given up.
  if (!window.google) await loadScript(key);
  if (!window.google) throw new Error('The library of the maps service is not what it was');
  return (await window.google.maps.importLibrary('places')) as Library;
}
