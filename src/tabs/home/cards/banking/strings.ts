import { addStrings } from '@/core/strings/stringTable';

addStrings({
  bankingCardOutdated: 'Total balance when last updated',
  bankingCardTotalBalance: 'Total balance',
  bankingCardChecking: 'Checking',
  bankingCardSavings: 'Savings',
  bankingCardTour: 'This is your account. Add money to it, or move it, from here.',
  bankingCardError: 'Your balance can’t be shown right now',
});
