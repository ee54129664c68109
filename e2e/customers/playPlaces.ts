import type { Route } from '@playwright/test';

/** Plays the library of the maps service, with the addresses that the stand-in knows. */
export const playPlaces = (route: Route) =>
  route.fulfill({ contentType: 'text/javascript', body: `(${script})()` });

/** Runs in the app's page. */
function script() {
  const ask = async (what: string, query: Record<string, string>) => {
    const reply = await fetch(
      `https://maps.vantu.test/api/place/${what}/json?${new URLSearchParams(query)}`,
    );
    return reply.json();
  };

  class Place {
    addressComponents: object[] = [];
    private readonly id: string;

    constructor({ id }: { id: string }) {
      this.id = id;
    }

    async fetchFields() {
      const { result } = await ask('details', { place_id: this.id });
      this.addressComponents = result.address_components.map(
        (part: { long_name: string; short_name: string; types: string[] }) => ({
          longText: part.long_name,
          shortText: part.short_name,
          types: part.types,
        }),
      );
    }
  }

  const AutocompleteSuggestion = {
    async fetchAutocompleteSuggestions({ input }: { input: string }) {
      const { predictions } = await ask('autocomplete', { input });
      return {
        suggestions: predictions.map(
          (found: {
            place_id: string;
            structured_formatting: { main_text: string; secondary_text: string };
          }) => ({
            placePrediction: {
              placeId: found.place_id,
              mainText: { text: found.structured_formatting.main_text },
              secondaryText: { text: found.structured_formatting.secondary_text },
            },
          }),
        ),
      };
    },
  };

  const library = { AutocompleteSuggestion, Place };
  Object.assign(window, { google: { maps: { importLibrary: async () => library } } });
  (window as unknown as { onPlaceLibraryLoad: () => void }).onPlaceLibraryLoad();
}
