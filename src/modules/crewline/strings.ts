import { addStrings } from '@/core/strings/stringTable';

addStrings({
  // What was earned
  crewlineBackHeader: 'Home',
  crewlineLoadFailedTitle: 'We couldn’t load your pay',
  crewlineOutdatedText: 'We couldn’t update this.',
  crewlinePaydayText: 'Paid on ${date}',
  earningsFinalNetEarnings: 'Final net earnings',
  earningsNetEarningsSoFar: 'Net earnings so far',
  getAdvanceButton: 'Get Paid',

  // What can be had of it
  crewlineCardAnyTime: 'As often as you like',
  crewlineCardAvailable: 'Available from your pay',
  crewlineCardUnavailable: 'Nothing more until payday',
  fennixLeftPlural: '${count} Fennixs left',
  fennixLeftSingular: '${count} Fennix left',

  // Amount and destination
  amountAvailableForFennix: '${amount} available',
  fennixAmountHeader: 'Fennix',
  fennixAmountLimitReached: 'Fennix amount limit reached.',
  fennixDestinationSheetHeader: 'Fennix to',
  fennixDestinationPaymentOptionTitle: 'Payment option',
  fennixDestinationBankDepositTitle: 'Bank deposit',
  fennixDestinationTamloCashTitle: 'Tamlo Cash',
  fennixDestinationTamloCashSubtitle: 'Instant ⚡',
  fennixDestinationExpeditedTitle: 'Expedited bank deposit',
  fennixDestinationExpeditedSubtitle: 'In seconds to a linked bank',
  fennixDestinationExpeditedFeeTemplate: '${amount} fee',
  fennixDestinationStandardTitle: 'Standard bank deposit',
  fennixDestinationStandardSubtitle: 'tomorrow by 8pm',
  fennixDestinationStandardSubtitleDynamic: '${relativeDate} by 8pm',
  fennixDestinationCardTitle: 'Debit card',
  fennixDestinationCashPickupTitle: 'Cash pick-up',
  fennixDestinationCashPickupSubtitle: 'At any Grovane Quillet',
  fennixDestinationClosedSubtitle: 'Not available in this app',

  // Confirmation
  fennixConfirmHeader: 'Confirm Fennix',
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
  fennixConfirmTotalLabel: 'Total Fennix',
  fennixConfirmTermsPrefix: 'By selecting "Deposit ${amount}" you agree to the',
  fennixConfirmTermsLink: 'Crewline Payment and Transfer Authorization',
  fennixConfirmTermsSuffix: '.',
  crewlineInlineListConjunctionAnd: 'and',
  fennixConfirmDepositButton: 'Deposit ${amount}',
  crewlineAuthorizationAgreeTermsButton: 'I have read & agree to these terms',
  crewlineAuthorizationOneInstallmentDebitSection:
    'Amount of ACH debit: ${amount}\n\nDate of ACH debit: ${date1}',
  crewlineAuthorizationTwoInstallmentsDebitSection:
    'Amount of 1st ACH Withdrawal: ${amount}\n\nDate of 1st ACH Withdrawal Scheduled Pay Date:  ${date1}\n\nAmount of 2nd ACH Withdrawal: ${amount}\n\nDate of  2nd ACH Withdrawal Scheduled Pay Date:  ${date2}',
  fennixSuccessTitle: 'Cha-ching!',
  fennixSuccessBody: 'You just got paid ${amount}.',
});
