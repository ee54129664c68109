import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { SpeedBump } from '@/core/dialogs/SpeedBumpDialogContext';
import { templateTs1 } from '@/core/strings/templateTs1';
import { createNavigationCloseButton } from './createNavigationCloseButton';
import type { HeaderNavigation } from './leaveScreen';
import './headerStrings';

interface CashAdvanceCloseButtonOptions {
  navigation: HeaderNavigation;
  showDialog: (speedBump: SpeedBump) => void;
  exitButtonAnalytics?: AnalyticsPair;
  primaryButtonDialogAnalytics?: AnalyticsPair;
  secondaryButtonDialogAnalytics?: AnalyticsPair;
}

/** Asks before the customer leaves a cash advance; the dialog closes by itself on either button. */
export const createNavigationCashAdvanceCloseButton = (options: CashAdvanceCloseButtonOptions) =>
  createNavigationCloseButton({
    navigation: options.navigation,
    analytics: options.exitButtonAnalytics,
    onPress: () =>
      options.showDialog({
        icon: 'GenericWarningTriangle',
        header: templateTs1('cashAdvanceNavigationExitDialogHeader'),
        primaryBody: templateTs1('cashAdvanceNavigationExitDialogBody'),
        product: 'Cash',
        primaryButton: {
          text: templateTs1('cashAdvanceNavigationExitDialogPrimaryButton'),
          analytics: options.primaryButtonDialogAnalytics,
        },
        secondaryButton: {
          text: templateTs1('cashAdvanceNavigationExitDialogSecondaryButton'),
          analytics: options.secondaryButtonDialogAnalytics,
          onPress: () => options.navigation.getParent()?.goBack(),
        },
      }),
  });
