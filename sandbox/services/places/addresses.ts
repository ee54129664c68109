/** Addresses the stand-in knows, in parts as the maps service gives them. */
export const knownAddresses = [
  {
    number: '218',
    street: 'Maple Street',
    city: 'Springdale',
    state: 'AR',
    postalCode: '72764',
    latitude: 36.1867,
    longitude: -94.1288,
  },
  {
    number: '40',
    street: 'Maple Avenue',
    city: 'Dallas',
    state: 'TX',
    postalCode: '75201',
    latitude: 32.7876,
    longitude: -96.7994,
  },
  {
    number: '1200',
    street: 'Market Street',
    city: 'Chattanooga',
    state: 'TN',
    postalCode: '37402',
    latitude: 35.0407,
    longitude: -85.3094,
  },
  {
    number: '77',
    street: 'Ocean Drive',
    city: 'Miami',
    state: 'FL',
    postalCode: '33139',
    latitude: 25.7718,
    longitude: -80.1341,
  },
  {
    number: '9',
    street: 'Calle Luna',
    city: 'San Juan',
    state: 'PR',
    postalCode: '00901',
    latitude: 18.4655,
    longitude: -66.1167,
  },
  {
    number: '350',
    street: 'Commercial Road',
    city: 'Tulsa',
    state: 'OK',
    postalCode: '74103',
    latitude: 36.154,
    longitude: -95.9928,
  },
];

export type KnownAddress = (typeof knownAddresses)[number];

export const firstLineOf = ({ number, street }: KnownAddress) => `${number} ${street}`;
export const secondLineOf = ({ city, state }: KnownAddress) => `${city}, ${state}, USA`;
export const placeIdOf = ({ number, postalCode }: KnownAddress) => `place-${postalCode}-${number}`;

export const addressesLike = (text = '') =>
  knownAddresses.filter((address) =>
    `${firstLineOf(address)}, ${secondLineOf(address)} ${address.postalCode}`
      .toLowerCase()
      .includes(text.trim().toLowerCase()),
  );

/** A whole address, or only its postal code, is enough to find where it lies. */
export const addressIn = (text = '') =>
  knownAddresses.find(
    (address) => text.includes(address.postalCode) || text.includes(firstLineOf(address)),
  );
