import { addStrings } from '@/core/strings/stringTable';

addStrings({
  homeTotalBalance: 'Total balance',
  homeBalanceFailed: 'Your balance couldn’t be loaded.',
  homeBalanceRetry: 'Try again',
  homeSignOut: 'Sign out',
});
