/*
 * Maps two route names to their lazily loaded screens and header titles, taking each component
 * from its module by its export name.
 */
import { screenOptions } from '@/core/header/screenOptions';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../navigation/strings';

export const recurringTransferScreens = {
  RecurringTransfers: {
    screen: lazyScreen(() =>
      import('./RecurringTransfersScreen').then((module) => module.RecurringTransfersScreen),
    ),
    // A function, so the title is looked up when the options are asked for, not while this module
    // loads.
    options: () => screenOptions({ title: templateTs1('recurringTransfersScreenTitle') }),
  },
  RecurringTransferDetails: {
    screen: lazyScreen(() =>
      import('./RecurringTransferDetailsScreen').then(
        (module) => module.RecurringTransferDetailsScreen,
      ),
    ),
    options: () => screenOptions({ title: templateTs1('recurringTransferScreenTitle') }),
  },
};
