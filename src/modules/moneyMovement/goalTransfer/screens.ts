import { lazyScreen } from '@/core/navigation/lazyScreen';

/** Putting money into a savings goal, the first of which makes the goal. */
export const goalTransferScreens = {
  SavePocketGoalTransfer: {
    screen: lazyScreen(() =>
      import('./SavePocketGoalTransferScreen').then(
        (module) => module.SavePocketGoalTransferScreen,
      ),
    ),
  },
};
