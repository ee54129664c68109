import type { ComponentType } from 'react';
import { BankingAlertBanner } from '../banners/BankingAlertBanner';
import { BankingCard } from '../cards/banking/BankingCard';
import type { HomeScreenVisibleCards } from '../cards/useGetHomeScreenVisibleCards';
import { lazySection } from './lazySection';

type HomeSection = {
  key: string;
  /** Shows it only to customers who hold the product; other parts decide by themselves. */
  product?: keyof HomeScreenVisibleCards;
  Section: ComponentType;
};

/**
 * What the home screen holds, in this order. All below the first card comes as a `lazySection`, so that
 * the balance never waits for their code.
 */
export const HOME_SECTIONS: HomeSection[] = [
  { key: 'alert', Section: BankingAlertBanner },
  { key: 'banking', product: 'showBankingCard', Section: BankingCard },
  {
    key: 'tasks',
    Section: lazySection(() =>
      import('@/modules/homeTasks/HomeTasks').then((module) => module.HomeTasks),
    ),
  },
];
