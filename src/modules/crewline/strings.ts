import { addStrings } from '@/core/strings/stringTable';

addStrings({
  // What was earned
  crewlineBackHeader: 'Your pay',
  crewlineLoadFailedTitle: 'We couldn’t load your pay',
  crewlineOutdatedText: 'We couldn’t update this. Pull down to try again.',
  crewlinePaydayText: 'Paid on ${date}',
  earningsFinalNetEarnings: 'Final net earnings',
  earningsNetEarningsSoFar: 'Net earnings so far',
  getAdvanceButton: 'Get paid now',

  // What can be had of it
  crewlineCardAnyTime: 'As often as you like',
  crewlineCardAvailable: 'Available from your pay',
  crewlineCardUnavailable: 'Nothing more until payday',
  fennixLeftPlural: '${count} advances left',
  fennixLeftSingular: '${count} advance left',

  // Amount and destination
  amountAvailableForFennix: '${amount} available',
  fennixAmountHeader: 'Fennix',
  fennixDestinationSheetHeader: 'Where should it go?',
  fennixDestinationTamloCashTitle: 'Tamlo Cash',
  fennixDestinationTamloCashSubtitle: 'Instant ⚡',
  fennixDestinationExpeditedTitle: 'Expedited bank deposit',
  fennixDestinationStandardTitle: 'Standard bank deposit',
  fennixDestinationCardTitle: 'Debit card',
  fennixDestinationCashPickupTitle: 'Cash pick-up',
  fennixDestinationClosedSubtitle: 'Not available in this app',

  // Confirmation
  fennixConfirmHeader: 'Check your advance',
  fennixConfirmAmountLabel: 'Amount',
  fennixConfirmDepositToLabel: 'Deposit to',
  fennixConfirmDepositToCashPickup: 'Grovane Quillet',
  fennixConfirmDepositToLinkedBank: 'Linked bank',
  fennixConfirmDepositToTamloDebit: 'Tamlo Debit',
  fennixConfirmDeductFromLabel: 'Deducted from',
  fennixConfirmDeductFromValue: '${date} paycheck',
  fennixConfirmDeductFromNext: 'Next paycheck',
  fennixConfirmFeeLabel: 'Fee',
  fennixDestinationExpeditedFee: '$2.00 fee',
  fennixConfirmTermsPrefix: 'By pressing “Deposit ${amount}” you agree to the',
  fennixConfirmTermsLink: 'Crewline Payment and Transfer Authorization',
  fennixConfirmTermsSuffix: '.',
  fennixConfirmDepositButton: 'Deposit ${amount}',
  crewlineAuthorizationAgreeTermsButton: 'I have read & agree to these terms',
  crewlineAuthorizationOneInstallmentDebitSection:
    'You let us take **${amount}** out of your pay on **${date1}**.',
  crewlineAuthorizationTwoInstallmentsDebitSection:
    'You let us take **${amount}** out of your pay on **${date1}**, and another **${amount}** on **${date2}**.',
  fennixSuccessTitle: 'Cha-ching!',
  fennixSuccessBody: 'You just got paid ${amount}.',
});
