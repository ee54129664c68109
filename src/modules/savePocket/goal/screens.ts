import { lazyScreen } from '@/core/navigation/lazyScreen';

/** Describing a new savings goal, which is made with its first transfer. */
export const goalScreens = {
  SavePocketGoalName: {
    screen: lazyScreen(() =>
      import('./SavePocketGoalNameScreen').then((module) => module.SavePocketGoalNameScreen),
    ),
  },
  SavePocketGoalIcon: {
    screen: lazyScreen(() =>
      import('./SavePocketGoalIconScreen').then((module) => module.SavePocketGoalIconScreen),
    ),
  },
  SavePocketGoalAmount: {
    screen: lazyScreen(() =>
      import('./SavePocketGoalAmountScreen').then((module) => module.SavePocketGoalAmountScreen),
    ),
  },

  // For customers who don't have the newer way yet
  CreateSavePocket: {
    screen: lazyScreen(() =>
      import('./CreateSavePocketScreen').then((module) => module.CreateSavePocketScreen),
    ),
  },
  CreateSavePocketIcon: {
    screen: lazyScreen(() =>
      import('./CreateSavePocketIconScreen').then((module) => module.CreateSavePocketIconScreen),
    ),
  },
};
