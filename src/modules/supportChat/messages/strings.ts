/*
 * Registers the English texts of the chat's messages and dialogs in the shared string table. It
 * exports nothing: importing the module is what adds them, so a component that looks up one of
 * these keys imports './strings' for that effect alone.
 */
import { addStrings } from '@/core/strings/stringTable';

// The quotes are plain ones, so `${phone}` stays in the text as a placeholder instead of being
// filled in here. Its name has to match the value handed to `templateTs1`, as `phone` does in
// `ChatErrorConfirmDialog`. The pay-later keys are listed again in `PAY_LATER_TEXTS`, so renaming
// one means changing both places.
addStrings({
  supportChatInputPlaceholder: 'Write a message',
  supportChatSend: 'Send',
  supportChatAttachment: 'Attachment',
  supportChatNewMessage: 'New message: ${message}',
  supportChatSelectOption: 'Select an option: ${titles}',
  // Before what they write, for the screen reader.
  supportChatFromYou: 'You',
  supportChatFromSupport: 'Support',
  supportChatTyping: 'Support is typing',
  supportChatUnsure: 'This may not have arrived',
  supportChatEndMark: 'This chat has ended',

  supportChatInitializationErrorTitle: 'We can’t open the chat right now',
  supportChatInitializationErrorBody: 'Please try again in a moment, or call us at ${phone}.',
  supportChatInitializationErrorBodyCreditCard:
    'Please try again in a moment, or call the bank behind your card at ${phone}.',
  supportChatConfirmButton: 'Call support',
  supportChatCancelButton: 'Close',

  payLaterChatConfirmDialogOngoingChatTitle: 'You have another chat open',
  payLaterChatConfirmDialogOngoingChatBody: 'Starting a new one ends it.',
  payLaterChatConfirmDialogOngoingChatConfirmButton: 'Start a new chat',
  payLaterChatConfirmDialogOngoingChatCancelButton: 'Back to my open chat',
  payLaterChatConfirmDialogExitChatTitle: 'End this chat?',
  payLaterChatConfirmDialogExitChatBody:
    'To come back to it later, keep it open and minimize it instead.',
  payLaterChatConfirmDialogExitChatConfirmButton: 'End chat',
  payLaterChatConfirmDialogExitChatCancelButton: 'Keep it open',
  payLaterChatConfirmDialogAttachmentFailedTitle: 'Your photo wasn’t sent',
  payLaterChatConfirmDialogAttachmentFailedConfirmButton: 'Try again',
  payLaterChatConfirmDialogAttachmentFailedCancelButton: 'Not now',
  payLaterChatConfirmDialogAttachmentPermissionsTitle: 'Tamlo can’t see your photos',
  payLaterChatConfirmDialogAttachmentPermissionsBody:
    'Allow it in your phone’s settings to send one.',
  payLaterChatConfirmDialogAttachmentPermissionsConfirmButton: 'Open settings',
  payLaterChatConfirmDialogAttachmentPermissionsCancelButton: 'Not now',
});
