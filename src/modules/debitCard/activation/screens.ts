/*
 * Maps the two activation routes to lazily loaded screens and their header options, both without a
 * back button.
 */
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export const cardActivationScreens = {
  ActivateCard: {
    screen: lazyScreen(() => import('./ActivateCardScreen'), 'ActivateCardScreen'),
    // A function, so the title is looked up when the options are asked for and not on import.
    options: () => ({ title: templateTs1('activateCardScreenTitle'), headerBackVisible: false }),
  },
  SetPin: {
    screen: lazyScreen(() => import('./SetPinScreen'), 'SetPinScreen'),
    options: { headerBackVisible: false },
  },
};
