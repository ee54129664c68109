import { screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** Putting money into a savings goal, the first of which makes the goal. */
export const goalTransferScreens = {
  SavePocketGoalTransfer: {
    screen: lazyScreen(
      () => import('./SavePocketGoalTransferScreen'),
      'SavePocketGoalTransferScreen',
    ),
  },
  /** For customers who don't have the newer way yet. */
  GoalTransfer: {
    screen: lazyScreen(() => import('./GoalTransferScreen'), 'GoalTransferScreen'),
    options: () => screenOptions({ title: templateTs1('addMoneyScreenTitle') }),
  },
};
