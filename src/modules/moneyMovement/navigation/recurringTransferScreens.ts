/*
 * Lists the screens for recurring transfers, one for the overview and one for the details. Each is
 * imported only through its loader, and each title is looked up when its options are called.
 */
import { screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export const recurringTransferScreens = {
  RecurringTransfers: {
    screen: lazyScreen(() =>
      import('../recurring/RecurringTransfersScreen').then(
        (module) => module.RecurringTransfersScreen,
      ),
    ),
    options: () => screenOptions({ title: templateTs1('recurringTransfersScreenTitle') }),
  },
  RecurringTransferDetails: {
    screen: lazyScreen(() =>
      import('../recurring/RecurringTransferDetailsScreen').then(
        (module) => module.RecurringTransferDetailsScreen,
      ),
    ),
    options: () => screenOptions({ title: templateTs1('recurringTransferScreenTitle') }),
  },
};
