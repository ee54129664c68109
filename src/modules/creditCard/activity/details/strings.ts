import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardTransactionLoadFailed: 'This transaction couldn’t be loaded',
  creditCardTransactionChat: 'Ask about this transaction',
  tamloPointsExplainerHeader: 'Tamlo Points',

  creditCardTransactionPurchasePendingTitle: 'This purchase is pending',
  creditCardTransactionPurchasePendingDescription:
    'The store hasn’t finished charging your card, so the amount may still change. It usually takes up to 5 days.',
  /** Also of a payment that is scheduled. */
  creditCardTransactionPaymentPendingTitle: 'This payment is pending',
  creditCardTransactionPaymentPendingDescription:
    'It usually goes through 1 to 3 business days after its date.',
  creditCardTransactionStatementCreditPendingTitle: 'Your credit is on its way',
  creditCardTransactionStatementCreditPendingDescription:
    'It will lower your balance in a few days.',

  creditCardTransactionDetailsCancelPaymentButton: 'Cancel payment',
  creditCardTransactionDetailsCancelPaymentTitle: 'Cancel this payment?',
  creditCardTransactionDetailsCancelPaymentConfirm: 'Cancel payment',
  creditCardTransactionDetailsCancelPaymentSecondaryButton: 'Keep it',
  creditCardCancelPaymentToastTitle: 'Your ${amount} payment is canceled',
  creditCardCancelPaymentRefusedHeader: 'Your payment wasn’t canceled',
  creditCardCancelPaymentRefusedText: 'It’s too late to stop it, so it will go through as planned.',
  creditCardCancelPaymentThing: 'your payment',
});
