import { templateTs1 } from '@/core/strings/templateTs1';
import { isSlimWeb } from '@/platform/os/isSlimWeb';
import { createNavigationCloseButton } from './createNavigationCloseButton';
import type { HeaderNavigation } from './leaveScreen';
import './headerStrings';

interface ExitConfirmation {
  header: string;
  primaryBody: string;
  confirmButtonText: string;
  onConfirmPressed: () => void;
  onCancelPressed: () => void;
}

interface GlobalTransferCloseButtonOptions {
  navigation: HeaderNavigation;
  showModal: (confirmation: ExitConfirmation) => void;
}

/** Asks before the customer leaves a transfer abroad; a partner's page has no way out of its own. */
export function createNavigationGlobalTransferCloseButton(
  options: GlobalTransferCloseButtonOptions,
) {
  const { navigation, showModal } = options;
  if (isSlimWeb()) return undefined;
  return createNavigationCloseButton({
    navigation,
    onPress: () =>
      showModal({
        header: templateTs1('globalTransferConfirmDialogTitle'),
        primaryBody: templateTs1('globalTransferConfirmDialogSubtitle'),
        confirmButtonText: templateTs1('globalTransferConfirmExitButtonText'),
        onConfirmPressed: () => navigation.getParent()?.goBack(),
        onCancelPressed: () => {},
      }),
  });
}
