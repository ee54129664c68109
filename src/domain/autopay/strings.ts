import { addStrings } from '@/core/strings/stringTable';

addStrings({
  removeAccount: 'Change your autopay first',
  posLoanUnlinkAutopayAccountSingleLoanMessage:
    '${accountName} pays your ${loanName} loan. Choose another way to pay it, then try again.',
  posLoanUnlinkAutopayAccountMultipleLoansMessage:
    '${accountName} pays at least one of your loans. Choose another way to pay them, then try again.',
  unlinkCreditCardPayerMessage:
    '${accountName} pays your credit card. Choose another way to pay it, then try again.',
  unlinkCreditBuilderPayerMessage:
    '${accountName} pays your credit builder. Choose another way to pay it, then try again.',
});
