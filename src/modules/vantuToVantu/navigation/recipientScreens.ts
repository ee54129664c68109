import { screenOptions } from '@/core/header/screenOptions';
import { lazyScreen } from '@/core/navigation/lazyScreen';

/** Where the customer sets up paying people, and finds whom to pay. */
export const recipientScreens = {
  VantuToVantuExitModal: {
    screen: lazyScreen(() =>
      import('../onboarding/VantuToVantuExitModal').then((module) => module.VantuToVantuExitModal),
    ),
    options: screenOptions({
      headerShown: false,
      presentation: 'transparentModal',
      animation: 'none',
    }),
  },
};
