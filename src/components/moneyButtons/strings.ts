import { addStrings } from '@/core/strings/stringTable';

addStrings({
  vantuCashSingle: 'Cash',
  bankingCardPlus: 'Cash plus',
  bankingCardOutdated: 'Total balance when last updated',
  bankingCardTotalBalance: 'Total balance',
  bankingCardChecking: 'Checking',
  bankingCardSavings: 'Savings',
  bankingCardError: 'Your balance can’t be shown just now',
  moveMoneyButton: 'Move money',
});
