import type { Destination } from './routes';

export const placeNameOf = ({
  name,
  subdivision,
}: Pick<Destination, 'name' | 'subdivision'>): string =>
  subdivision ? `${subdivision.name}, ${name}` : name;
