/*
 * Registers the texts for recurring transfers in the shared string table as a side effect of being
 * imported. It exports nothing, so a module that shows these texts imports it for that effect
 * alone and then looks them up by key with templateTs1.
 */
import { addStrings } from '@/core/strings/stringTable';

// Placeholders such as ${name} stand in ordinary quotes on purpose, so JavaScript leaves them as
// plain characters for the lookup to fill in. In backticks they would be evaluated while the
// module loads, where no such variable exists. A placeholder's name must match the one under which
// the caller passes its value, so rename both together.
addStrings({
  // In the sheet of a transfer
  recurringTransferAmountLabel: 'Amount',
  recurringTransferNextDirectDeposit: 'Your next direct deposit',
  recurringTransferCancelAnyTimeText: 'It repeats until you cancel it.',
  recurringTransferConfirmButton: 'Set up recurring transfer',

  // The list
  recurringTransfersLoadFailedTitle: 'We couldn’t load your recurring transfers',
  recurringTransfersEmptyTitle: 'No recurring transfers yet',
  recurringTransfersEmptySubtitle: 'Set one up once, and your money moves automatically.',
  recurringTransfersSaveTaskHeader: 'Save without thinking about it',
  recurringTransfersSaveTaskSubheader: 'Set money aside every week or payday',
  recurringTransfersTopUpTaskHeader: 'Keep your account topped up',
  recurringTransfersTopUpTaskSubheader: 'Bring money in from another bank',
  recurringTransfersUnavailableText:
    'You can’t set up a recurring transfer right now. Please try again later.',
  recurringTransfersNewButton: 'New recurring transfer',
  recurringTransferRowTo: 'To ${name}',
  recurringTransferRowFrom: 'From ${name}',
  recurringTransferSelectorHeader: 'Choose a type',
  profileRecurringTransferAddMoneyLabel: 'Add money',
  profileRecurringTransferAddMoneySubLabel: 'From another bank',
  profileRecurringTransferTransferMoneyLabel: 'Transfer money',
  profileRecurringTransferTransferMoneySubLabel: 'Between your accounts, or to another bank',

  // One of them
  recurringTransferAccountsTitle: 'Accounts',
  recurringTransferScheduleTitle: 'Schedule',
  recurringTransferNextLabel: 'Next transfer',
  recurringTransferGoneTitle: 'This recurring transfer has ended',
  recurringTransferGoneText: 'It moves no more money.',
  recurringTransferCancelButton: 'Cancel recurring transfer',
  recurringTransferCancelDialogTitle: 'Cancel this recurring transfer?',
  recurringTransferCancelDialogBody:
    'We’ll stop moving ${amount} from ${from} to ${to}. Transfers already made stay as they are.',
  recurringTransferCancelDialogConfirm: 'Yes, cancel it',
  recurringTransferCancelDialogKeep: 'Keep it',
  recurringTransferCanceledToast: 'Recurring transfer canceled',
});
