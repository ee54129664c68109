import { baseNavigationHeaderOptionsWithCloseButton } from '@/core/header/closeButtonHeaders';
import { makeStack } from '@/core/navigation/makeStack';
import { CardSwitcherStack } from '@/modules/cardSwitcher/CardSwitcherStack';
import type { CardActivationRoutes } from '@/modules/debitCard/activation/routes';
import { cardActivationScreens } from '@/modules/debitCard/activation/screens';

/** Gets a new card to work, and offers it to merchants at once. */
export const CardActivationStack = makeStack<CardActivationRoutes>(
  {
    ...cardActivationScreens,
    CardSwitcher: { screen: CardSwitcherStack, options: { headerShown: false } },
  },
  { screenOptions: { header: baseNavigationHeaderOptionsWithCloseButton } },
);
