import { addStrings } from '@/core/strings/stringTable';

/** A loan that is taken at a shop's till. */
addStrings({
  posLoanInStoreLoanAmountHeader: 'How much do you want to borrow?',
  posLoanInStoreAmountInputLabel: 'Amount',
  posLoanInStoreTaxDisclaimer: 'Before tax. We’ll add the sales tax for you.',
  posLoanInStoreAmountMinErrorText: 'The smallest loan is ${minAmt}.',
  posLoanInStoreAmountMaxErrorText: 'The largest loan is ${maxAmt}.',
  posLoanOnboardingNext: 'Next',
  posLoanInStoreApprovalDisclosure: 'The loan can’t pay for everything at Grovane. See the',
  posLoanInStoreApprovalDisclosureEligibleItems: 'eligible items',

  posLoanInStoreApprovalHeader: 'You’re approved for ${approvedAmount}',
  posLoanInStoreApprovalLoanOverviewRequested: 'Before tax',
  posLoanInStoreApprovalLoanOverviewTax: 'Sales tax',
  posLoanInStoreApprovalLoanOverviewTotal: 'You can spend',

  posLoanBarcodeHeader: 'Pay with this barcode',
  posLoanBarcodeSubHeader: 'Show it at the register, and the cashier scans it.',
  posLoanBarcodeLoading: 'Getting your barcode ready',
  posLoanBarcodeNotReady:
    'We’re still getting your barcode. It will show here as soon as it’s ready.',
  posLoanBarcodeYouCanSpend: 'You can spend',
  posLoanBarcodeExpiresText: 'Works until ${date}',
  posLoanBarcodeLabel: 'Barcode for the cashier',
  posLoanBarcodeExpiredHeader: 'This barcode has expired',
  posLoanBarcodeExpiredSubHeader:
    'It can’t pay at the register anymore. You owe nothing on this loan, and anything you paid goes back to where it came from. You can ask for a new one on our in-store page.',

  posLoanUnspentTitle: 'Your loan is ready to use',
  posLoanUnspentText: 'Pay with your barcode at a Grovane register.',
  posLoanUnspentAmount: 'Spend ${amount} with your barcode at a Grovane register.',
  posLoanUnspentButton: 'Show barcode',
  posLoanUnspentNote: 'You haven’t used this loan yet. Do you need one for something else?',
  posLoanUnspentOther: 'Borrow a different amount',

  posLoanInStorePurchaseReadyHeader: 'Purchase complete',
  posLoanInStorePurchaseReadySubheader:
    'You paid with your loan. You’ll find it and its payments in the Tamlo app.',
});
