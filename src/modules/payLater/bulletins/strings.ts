/*
 * Adds the header and subheader of each loan bulletin to the shared string table as soon as the
 * module is imported. PayLaterBulletin imports it for that effect alone and looks the texts up by
 * keys it puts together while rendering.
 */
import { addStrings } from '@/core/strings/stringTable';

// A key is payLater, then the bulletin's name, then BulletinHeader or BulletinSubheader:
// DelinquentLoan reads payLaterDelinquentLoanBulletinHeader. A search for the whole key finds no
// use of it, so rename it together with the name in GROUPS.
addStrings({
  payLaterCanceledLoanBulletinHeader: 'You owe nothing on this loan',
  payLaterCanceledLoanBulletinSubheader:
    'Nothing was bought with it. Anything you paid goes back to where it came from.',
  payLaterReturnInProcessBulletinHeader: 'Your return is being processed',
  payLaterReturnInProcessBulletinSubheader:
    'You don’t need to pay while the store checks it. We’ll update your loan when it’s done.',
  payLaterMerchantRefundBulletinHeader: 'The store gave you a refund',
  payLaterMerchantRefundBulletinSubheader: 'It was taken off what you owe on this loan.',
  payLaterPausedLoanBulletinHeader: 'Your payments are paused',
  payLaterPausedLoanBulletinSubheader:
    'Nothing is due for now. We’ll tell you before payments start again.',
  payLaterDelinquentLoanBulletinHeader: 'Your payment is late',
  payLaterDelinquentLoanBulletinSubheader: 'Pay now to catch up and avoid late fees.',
  payLaterRolledOverLoanBulletinHeader: 'You missed a payment',
  payLaterRolledOverLoanBulletinSubheader:
    'It was added to your next one. You can pay it now to catch up.',
  payLaterInDebtCollectionLoanBulletinHeader: 'This loan is in collections',
  payLaterInDebtCollectionLoanBulletinSubheader:
    'Several payments were missed, so all you owe is due now. You can pay here.',
  payLaterSettledFromHardshipLoanBulletinHeader: 'This loan is settled',
  payLaterSettledFromHardshipLoanBulletinSubheader:
    'Vostrel closed it under a hardship plan. You owe nothing more on it.',
});
