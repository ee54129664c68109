import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export const cardActivationScreens = {
  ActivateCard: {
    screen: lazyScreen(() =>
      import('./ActivateCardScreen').then((module) => module.ActivateCardScreen),
    ),
    options: () => ({ title: templateTs1('activateCardScreenTitle'), headerBackVisible: false }),
  },
  SetPin: {
    screen: lazyScreen(() => import('./SetPinScreen').then((module) => module.SetPinScreen)),
    options: { headerBackVisible: false },
  },
};
