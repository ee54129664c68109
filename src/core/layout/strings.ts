import { addStrings } from '@/core/strings/stringTable';

addStrings({
  loadFailedText: 'Check your connection and try again.',
  loadFailedRetry: 'Try again',
});
