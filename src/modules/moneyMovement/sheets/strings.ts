import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transferSpeedInstant: 'Within minutes',
  transferSpeedInstantWithFee: 'Within minutes · ${fee} fee',
  transferSpeedDays: 'In a few business days',
  transferSheetChooseCardTitle: 'Choose a card',
  transferSheetChooseBankTitle: 'Choose a bank account',
  transferSheetToTitle: 'Add money to',
  transferSheetFromTitle: 'Transfer from',
  transferSheetDestinationTitle: 'Transfer to',
  transferSheetRepeatLabel: 'Repeat this transfer',
  transferSheetNoPockets: 'None of your other accounts can take money from this one.',
  transferSheetBalance: '${balance} available',
  transferSheetOtherWays: 'Other ways to add money',
  transferSheetNoCards: 'You haven’t added a debit card yet.',
  transferSheetNoBanks: 'You haven’t linked a bank account yet.',
  transferSheetAddAmountButton: 'Add ${amount}',
  transferSheetMoveAmountButton: 'Transfer ${amount}',
  transferSheetCheckingTransfer:
    'We got no clear answer. Please wait while we look at your account.',
  otherTransferOptionsActionSheetContent: 'You can also bring money in without a transfer.',
  otherTransferOptionsItemCash: 'Deposit cash at a store',
  otherTransferOptionsItemAccountNumbers: 'Account and routing numbers',
});
