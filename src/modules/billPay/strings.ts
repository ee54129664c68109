import { addStrings } from '@/core/strings/stringTable';

addStrings({
  billPayScreenTitle: 'Pay bills',

  /** Within a sentence. */

  // Introduction
  billPayIntroTitle: 'Pay your bills from one place',
  billPayIntroSubtitle: 'Rent, power, phone and more, straight from your account. It’s free.',
  billPayIntroStep1: 'Add a biller once, with your account number from the bill',
  billPayIntroStep2: 'Pay today, or pick a day ahead',
  billPayIntroStep3: 'Follow each payment until it gets there',
  billPayIntroButton: 'Get started',

  // Billers
  billPayLoadFailedTitle: 'We couldn’t load your billers',
  billPayEmptyTitle: 'No billers yet',
  billPayEmptySubtitle: 'Have a bill handy? Add who sent it, and pay it from here.',
  billPayComingUpTitle: 'Coming up',
  billPayBillersTitle: 'Pay a bill',
  billPayLeavesOn: '${amount} leaves your account ${day}',
  billPayScheduled: '${amount} is scheduled',
  billPayAccountEnding: 'Account ending in ${lastFour}',
  billPayLastPaid: 'Last payment ${amount} on ${date}',
  billPayLastHadIssue: 'Your last payment didn’t get there',
  billPayNeverPaid: 'No payments yet',
  billPayAddButton: 'Add a biller',

  // A new biller
  billPayNewTitle: 'Who do you want to pay?',
  billPayNewSubtitle: 'You’ll find all of this on your bill.',
  billPayNameLabel: 'Name of the biller',
  billPayNameMissing: 'Enter the name of the biller.',
  billPayAccountNumberLabel: 'Your account number with them',
  billPayAccountNumberMissing: 'Enter your account number with them.',
  billPayAccountNumberHint: 'It tells them that the payment is yours, so copy it exactly.',
  billPayPhoneLabel: 'Their phone number',
  billPayNoPhoneButton: 'I only have their address',
  billPayAddressTitle: 'Where do they get their mail?',
  billPayAddressQuestion: 'Is this the right address?',
  billPaySaving: 'Saving your biller',

  // A known one
  billPayEditButton: 'Edit biller',
  billPayEditTitle: 'What has changed?',
  billPaySaveButton: 'Save',
  billPayEditAddressButton: 'Change their address',
  billPayRemoveLabel: 'Remove this biller',
  billPayRemoveTitle: 'Remove ${name}?',
  billPayRemoveText: 'Payments on their way still get there.',
  billPayRemoveScheduledText:
    'Payments you’ve scheduled to them are canceled. Those on their way still get there.',
  billPayRemoveButton: 'Remove',
  billPayRemovedText: 'Removed ${name}',

  // What went wrong with them
  billPayNotSavedHeader: 'We couldn’t save this biller',
  billPayNotSavedText:
    'The bank couldn’t find them with these details. Compare each one with your bill, or use their address.',

  // A payment
  billPayAmountLabel: 'Amount to pay',
  billPayPayToday: 'Pay today',
  billPayPayOn: 'Pay on ${day}',
  billPayDaySheetTitle: 'When should we pay?',
  billPayPocketSheetTitle: 'Where should the money come from?',
  billPayArrivesBy: 'Should get there by ${day}',

  // Review
  billPayReviewTitle: 'Does everything look right?',
  billPayReviewToday: 'The money leaves your account as soon as you pay.',
  billPayReviewAhead:
    'Keep enough in ${pocket} for that day, or we can’t pay this bill. You can cancel until then.',
  billPayToRow: 'Pay to',
  billPayAmountRow: 'Amount',
  billPayFromRow: 'From',
  billPayLeavesRow: 'Leaves your account',
  billPayArrivesRow: 'Should get there by',
  billPayReviewLoadFailedTitle: 'We couldn’t load this bill',
  billPayPayButton: 'Pay ${amount}',
  billPayScheduleButton: 'Schedule ${amount}',

  // After paying
  billPayPaidHeader: 'Your payment is on its way',
  billPayPaidText: 'Should get there by ${day}: ${amount} to ${name}.',
  billPayScheduledHeader: 'Your payment is scheduled',
  billPayScheduledText: 'Leaves your account ${day}: ${amount} to ${name}.',
  billPayNoFundsText:
    'Your account doesn’t hold enough for it. Try a smaller amount, or pay on a later day.',
  billPayBillerGoneText: 'This biller was removed from your list. Add it again to pay it.',
});
