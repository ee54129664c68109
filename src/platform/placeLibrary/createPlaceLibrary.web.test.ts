/*
 * Puts the browser's place library through a failure and a recovery with one and the same object.
 * A first search without `window.google` must reject. Then a made-up global is set, and both
 * methods must answer from it.
 */
import { createPlaceLibrary } from './createPlaceLibrary.web';

class Place {
  addressComponents?: unknown[];
  readonly id: string;

  constructor({ id }: { id: string }) {
    this.id = id;
  }

  async fetchFields() {
    // The components exist only after this call, and the null short text has to come out as an
    // empty string.
    this.addressComponents = [{ longText: this.id, shortText: null, types: ['route'] }];
  }
}

const fetchAutocompleteSuggestions = async ({ input }: { input: string }) => ({
  suggestions: [
    { placePrediction: null },
    { placePrediction: { placeId: '1', mainText: { text: input }, secondaryText: null } },
  ],
});

test('the library is tried again after it couldn’t be loaded', async () => {
  const library = createPlaceLibrary('key');
  // This rejection must be awaited before the global is set, or the first search could find it.
  await expect(library?.findAddresses('maple')).rejects.toThrow();
  const places = { AutocompleteSuggestion: { fetchAutocompleteSuggestions }, Place };
  window.google = { maps: { importLibrary: async () => places } };
  await expect(library?.findAddresses('maple')).resolves.toEqual([
    { placeId: '1', header: 'maple', subheader: undefined, isDefault: false },
  ]);
  await expect(library?.getAddressComponents('1')).resolves.toEqual([
    { long_name: '1', short_name: '', types: ['route'] },
  ]);
});
