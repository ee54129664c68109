import { addStrings } from '@/core/strings/stringTable';

addStrings({
  screenLoadingFailed: 'This page couldn’t be loaded. Check your internet connection.',
  screenLoadingRetry: 'Try again',
});
