import { addStrings } from '@/core/strings/stringTable';

addStrings({
  supportChatInputPlaceholder: 'Write a message',
  supportChatSend: 'Send',
  supportChatEndMark: 'This chat has ended',
  supportChatInitializationErrorTitle: 'We can’t open the chat right now',
  supportChatInitializationErrorBody: 'Nothing you wrote is lost. Please try again in a moment.',
  supportChatCancelButton: 'Close',
  payLaterChatConfirmDialogAttachmentFailedTitle: 'Your photo wasn’t sent',
  payLaterChatConfirmDialogAttachmentFailedConfirmButton: 'Try again',
  payLaterChatConfirmDialogAttachmentFailedCancelButton: 'Not now',
});
