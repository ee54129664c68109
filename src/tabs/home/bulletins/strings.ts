import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardBulletinClosedHeader: 'Your ${cardType} card is closed',
  creditCardBulletinClosedSubheader:
    'You can’t use it to pay anymore. What you still owe stays due until it’s paid.',
  creditCardBulletinPaymentOverdueHeader: 'Your card payment is late',
  creditCardBulletinPaymentOverdueSubheader: 'Pay now to keep using your card.',
  creditCardBulletinPaymentOverdueButton: 'Pay now',
  delinquentLoanTitleLate: 'Your Pay Later payment is late',
  delinquentLoanSubtitleAvoidLateFees: 'Pay it soon to avoid late fees.',
  delinquentLoanTitleOverdue: 'Your Pay Later payment is overdue',
  delinquentLoanSubtitleMissedLastPayment:
    'You missed your last payment, so it was added to your next one.',
  delinquentLoanTitleDueNow: 'Your Pay Later balance is due now',
  delinquentLoanSubtitleMissedSeveralPayments:
    'You missed several payments, so all that you owe on this loan is due.',
});
