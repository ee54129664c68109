import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { SpeedBump } from '@/core/dialogs/useSpeedBumpDialog';
import { isSlimWeb } from '@/core/settings/environment';
import { templateTs1 } from '@/core/strings/templateTs1';
import { createNavigationCloseButton } from './headerButtons';
import type { HeaderNavigation } from './leaveScreen';
import './strings';

interface CashAdvanceCloseButtonOptions {
  navigation: HeaderNavigation;
  showDialog: (speedBump: SpeedBump) => void;
  /** In place of the assurance that no money has moved. */
  body?: string;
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
        primaryBody: options.body ?? templateTs1('cashAdvanceNavigationExitDialogBody'),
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

interface GlobalTransferCloseButtonOptions {
  navigation: HeaderNavigation;
  showDialog: (speedBump: SpeedBump) => void;
  /** In place of the assurance that no money has been sent. */
  body?: string;
}

/** Asks before the customer leaves a transfer abroad; a partner's page has no way out of its own. */
export function createNavigationGlobalTransferCloseButton(
  options: GlobalTransferCloseButtonOptions,
) {
  const { navigation, showDialog } = options;
  if (isSlimWeb()) return undefined;
  return createNavigationCloseButton({
    navigation,
    onPress: () =>
      showDialog({
        icon: 'GenericWarningCircle',
        header: templateTs1('globalTransferConfirmDialogTitle'),
        primaryBody: options.body ?? templateTs1('globalTransferConfirmDialogSubtitle'),
        product: 'Cash',
        primaryButton: { text: templateTs1('globalTransferConfirmStayButtonText') },
        secondaryButton: {
          text: templateTs1('globalTransferConfirmExitButtonText'),
          onPress: () => navigation.getParent()?.goBack(),
        },
        testID: 'exit-screen-confirm-dialog',
      }),
  });
}
