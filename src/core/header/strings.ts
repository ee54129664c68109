/*
 * Adds the texts of headers and of their exit dialogs to the shared string table. This happens on
 * import, so a module must import the strings before it looks one up by key.
 */
import { addStrings } from '@/core/strings/stringTable';
import '@/core/products/productStrings';

// Keys ending in Dual1 and Dual2, or DualPrefix and DualSuffix, are halves of one title, passed
// separately: "credit" and "builder" make up one name.
addStrings({
  closeScreenAccessibilityHint: 'Closes this screen',
  infoButton: 'More information',
  shareButton: 'Share',
  supportChatButton: 'Support chat',
  vantu: 'tamlo',
  tamlo: 'Tamlo',
  tamloDual1: 'tamlo',
  tamloDual2: 'wallet',
  creditBuilderDual1: 'credit',
  creditBuilderDual2: 'builder',
  creditCardScreenTitle: 'credit card',
  creditScoreDualPrefix: 'credit',
  creditScoreDualSuffix: 'score',
  creditScoreTileAccessibilityLabel: 'Credit Score',
  globalTransferConfirmDialogTitle: 'Leave this transfer?',
  globalTransferConfirmDialogSubtitle:
    'No money has been sent. What you’ve entered so far won’t be saved.',
  globalTransferConfirmStayButtonText: 'Keep going',
  globalTransferConfirmExitButtonText: 'Leave',
  cashAdvanceNavigationExitDialogHeader: 'Leave without your advance?',
  cashAdvanceNavigationExitDialogBody: 'No money has been moved. You can start again at any time.',
  cashAdvanceNavigationExitDialogPrimaryButton: 'Stay',
  cashAdvanceNavigationExitDialogSecondaryButton: 'Leave',
});
