import { addStrings } from '@/core/strings/stringTable';

addStrings({
  recipientReactionRecipientText: '${firstName} replied',
  recipientReactionSenderText: 'You replied to ${firstName}',
  transactionDetailsRecipientMessageInputPlaceholder: 'Say thanks',
  transactionDetailsRecipientMessageLabel: 'Your reply to ${firstName}',
  transactionDetailsRecipientMessageSend: 'Send reply',
  transactionDetailsRecipientMessageFailed: 'We couldn’t send your reply. Try again.',
});
