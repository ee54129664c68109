import type { ComponentType } from 'react';
import type { HomeScreenVisibleCards } from '../cards/useGetHomeScreenVisibleCards';

export type HomeSection = {
  key: string;
  /** Shows it only to customers who hold the product; other parts decide by themselves. */
  product?: keyof HomeScreenVisibleCards;
  Section: ComponentType;
};
