import { addStrings } from '@/core/strings/stringTable';

addStrings({
  screenLoadingFailed: 'This page couldn’t be loaded. Check your internet connection.',
  screenBroken: 'This page can’t be shown right now.',
  screenLoadingRetry: 'Try again',
});
