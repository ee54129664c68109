import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import type { FeaturedShowcaseCard } from '@/domain/discover/FeaturedShowcaseCard';

interface Tiles {
  cards: FeaturedShowcaseCard[];
  isLoading: boolean;
  /** What else the carousel tells of itself. */
  properties?: Record<string, unknown>;
}

/** Tells with the visit to a screen which tiles its carousel showed. */
export function useReportTiles(name: string, { cards, isLoading, properties }: Tiles) {
  const TileVariants = cards.map(({ tileVariant }) => tileVariant);
  const settled =
    cards.length > 0
      ? { status: 'loaded' as const, properties: { TileVariants, ...properties } }
      : { status: 'disabled' as const };
  useLoadEvent(name, isLoading ? { status: 'loading' } : settled);
}
