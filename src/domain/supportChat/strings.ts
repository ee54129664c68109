import { addStrings } from '@/core/strings/stringTable';

addStrings({
  supportChatAttachmentInProgress: 'Sending your photo…',
  supportChatAttachmentUploaded: 'Photo uploaded',
  supportChatAttachmentFailed: 'This photo wasn’t sent.',
  supportChatAttachmentQuarantine: 'We can’t open this photo, so nobody has seen it.',
  supportChatAttachmentTryAgain: 'Try again',
});
