import { addStrings } from '@/core/strings/stringTable';

addStrings({
  vantuCashSingle: 'Cash',
  bankingCardTotalBalance: 'Total balance',
  bankingCardChecking: 'Checking',
  bankingCardSavings: 'Savings',
  bankingCardError: 'Your balance can’t be shown just now',
  addMoneyButton: 'Add money',
  moveMoneyButton: 'Move money',
});
