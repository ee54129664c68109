import type { DiscoverCarouselCard } from '@/domain/discover/DiscoverCarouselCard';
import type { CardRule } from '../CardRule';

/** All of them are dark. */
export type NextBestAction = CardRule<Omit<DiscoverCarouselCard, 'isDark'>>;
