/*
 * Registers the English texts for transfers abroad in the shared string table. This happens once,
 * when the module is first loaded, and nothing is exported. Modules that look these keys up must
 * therefore import it for its side effect, as the timeline and the service options do. The keys
 * are plain strings in those modules, so a key renamed here has to be renamed there as well.
 */
import { addStrings } from '@/core/strings/stringTable';

// The placeholders stand in ordinary quotes, so JavaScript leaves them as they are and templateTs1
// fills them by name: with expectedDate "Thursday, March 5, 2020" the deposit step reads "Expected
// by Thursday, March 5, 2020". A placeholder must keep the name of the value its caller passes.
// The timeline's test compares finished texts, so new wording for those steps needs new
// expectations there.
addStrings({
  globalTransferTimelineStepOneTitle: 'Transfer sent',
  globalTransferTimelineStepTwoCashPickUpTitle: 'Ready for pickup',
  globalTransferTimelineStepTwoCashPickUpBody: 'At any Remvira location',
  globalTransferTimelineStepTwoCashPickUpWithLocationBody: 'At ${serviceOptionRoutingName}',
  globalTransferTimelineStepThreeCashPickUpTitle: 'Picked up',
  globalTransferTimelineStepTwoBankDepositTitle: 'On its way',
  globalTransferTimelineStepThreeBankDepositTitle: 'Delivered',
  globalTransferTimelineStepThreeBankDepositBody: 'Expected by ${expectedDate}',
  globalTransferTimelineStepThreeBankDepositArrivedBody: 'Arrived on ${arrivedOnDate}',
  globalTransferTimelineStepThreeCancelledTitle: 'Canceled',

  globalTransferCashPickupServiceOptionLabel: 'Cash pickup',
  globalTransferBankDepositServiceOptionLabel: 'Bank deposit',
  globalTransferMobileWalletDepositServiceOptionLabel: 'Mobile wallet',
  globalTransferHomeDeliveryServiceOptionLabel: 'Home delivery',

  globalTransferCashPickupAnyLocationText: 'Any Remvira location',
  globalTransferQuoteReceiveOptionLabelPickupLocation: 'Pickup location',
  globalTransferQuoteReceiveOptionLabelWalletProvider: 'Wallet',
  globalTransferQuoteReceiveOptionLabelDeliveryProvider: 'Delivered by',
  globalTransferQuoteReceiveOptionLabelBank: 'Bank',
  globalTransferQuoteReceiveOptionLabelFallback: 'Paid out by',
  globalTransferAccountDepositFieldsIntakeHeaderTitleBank: 'What’s their bank account?',
  globalTransferAccountDepositFieldsIntakeHeaderTitleWallet: 'What’s their mobile wallet?',
  globalTransferAccountDepositFieldsIntakeHeaderTitleHome: 'Where do they live?',
  globalTransferAccountDepositFieldsIntakeHeaderTitleFallback: 'How can they be reached?',

  globalTransferPaymentOverviewTitle: 'Payment',
  globalTransferPaymentOverviewAmount: 'Transfer amount',
  globalTransferPaymentOverviewFees: 'Transfer fee',
  globalTransferPaymentOverviewTotal: 'Total you paid',
  globalTransferPaymentOverviewRate: 'Exchange rate',
  globalTransferPaymentOverviewRateValue: '1 USD = ${rate} ${currency}',
  globalTransferPaymentOverviewReceiveFees: 'Fees at the other end',
  globalTransferPaymentOverviewReceiveTotal: 'Total to receiver',

  globalTransferReceiverDetailsTitle: 'Receiver',
  globalTransferCancelButton: 'Cancel transfer',
  globalTransferShareReceiptButton: 'Share receipt',
  globalTransferReceiverReceiptFileName: 'Tamlo transfer receipt',
});
