import { PRODUCT_SECTIONS } from './sections';
import { useGetHomeScreenVisibleCards } from './useGetHomeScreenVisibleCards';

/** Keeps the places of the customer's products. */
export function ProductPlaces() {
  const visibleCards = useGetHomeScreenVisibleCards();
  return PRODUCT_SECTIONS.filter(({ product }) => visibleCards[product]).map(
    ({ product, Skeleton }) => <Skeleton key={product} />,
  );
}
