import { addStrings } from '@/core/strings/stringTable';

addStrings({
  bankCardErrorTitle: 'This can’t be shown right now',
  bankCardErrorBody: 'Your money is safe. Please try again in a moment.',
  bankCardErrorRetry: 'Try again',
  loansPayFor: 'Pay for ${name}',
  loansCardProgressAccessibilityLabel: '${percent} paid back',
});
