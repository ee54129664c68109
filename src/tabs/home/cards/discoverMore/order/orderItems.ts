import type { DiscoverMoreLook, DiscoverMoreName } from '../DiscoverMoreItem';

/** Wanted items first, in the order of the wishes; all others by their default order. */
export function orderItems<Item extends Pick<DiscoverMoreLook, 'name' | 'defaultOrder'>>(
  items: Item[],
  wanted: DiscoverMoreName[],
): Item[] {
  const placeOf = ({ name }: Item) => {
    const place = wanted.indexOf(name);
    return place < 0 ? wanted.length : place;
  };
  return [...items].sort((one, other) => {
    const byWish = placeOf(one) - placeOf(other);
    if (byWish !== 0 || wanted.includes(one.name)) return byWish;
    return one.defaultOrder - other.defaultOrder;
  });
}
