import { lazyScreen } from '@/core/navigation/lazyScreen';

/** Describing a new savings goal, which is made with its first transfer. */
export const goalScreens = {
  SavePocketGoalName: {
    screen: lazyScreen(() => import('./SavePocketGoalNameScreen'), 'SavePocketGoalNameScreen'),
  },
  SavePocketGoalIcon: {
    screen: lazyScreen(() => import('./SavePocketGoalIconScreen'), 'SavePocketGoalIconScreen'),
  },
  SavePocketGoalAmount: {
    screen: lazyScreen(() => import('./SavePocketGoalAmountScreen'), 'SavePocketGoalAmountScreen'),
  },

  // For customers who don't have the newer way yet
  CreateSavePocket: {
    screen: lazyScreen(() => import('./CreateSavePocketScreen'), 'CreateSavePocketScreen'),
  },
  CreateSavePocketIcon: {
    screen: lazyScreen(() => import('./CreateSavePocketIconScreen'), 'CreateSavePocketIconScreen'),
  },
};
