import { addStrings } from '@/core/strings/stringTable';

addStrings({
  bankingCardOutdated: 'Total balance when last updated',
  bankingCardTotalBalance: 'Total balance',
  bankingCardChecking: 'Checking',
  bankingCardSavings: 'Savings',
  bankingCardError: 'Your balance can’t be shown just now',
});
