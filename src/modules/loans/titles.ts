import { addStrings } from '@/core/strings/stringTable';

/** Known before the pages themselves load. */
addStrings({
  loanRepaymentTitle: 'Make a payment',
  loanAutopaySettingsTitle: 'Autopay',
  loanTransactionTitle: 'Transaction',
});
