import { keepInTab } from '@/core/storage/keepInTab';

/**
 * What somebody applied for at a till, until they have paid with it: whoever loads the page anew goes on with it,
 * once they have proved again who they are.
 */
export const loanAtTill = keepInTab('loan-at-till');

/** The same of a loan that was taken in the app, which has its own way back to the barcode. */
export const inAppLoanAtTill = keepInTab('in-app-loan-at-till');
