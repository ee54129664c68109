import type { ComponentType } from 'react';
import { BankingCard } from './banking/BankingCard';
import type { HomeScreenVisibleCards } from './useGetHomeScreenVisibleCards';

type HomeCard = { flag: keyof HomeScreenVisibleCards; Card: ComponentType };

/**
 * The product cards in their order on the page. All but the first come with `lazyCard`, so that the
 * balance never waits for their code.
 */
export const HOME_CARDS: HomeCard[] = [{ flag: 'showBankingCard', Card: BankingCard }];
