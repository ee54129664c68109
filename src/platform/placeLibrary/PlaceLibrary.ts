export type FoundPlace = {
  placeId: string;
  header?: string;
  subheader?: string;
  isDefault: boolean;
};

/** One part of an address, such as its postal code. */
export type PlaceComponent = { long_name: string; short_name: string; types: string[] };

/** The maps service as a browser may use it, which refuses plain requests to the service. */
export interface PlaceLibrary {
  findAddresses: (text: string) => Promise<FoundPlace[]>;
  getAddressComponents: (placeId: string) => Promise<PlaceComponent[]>;
}
