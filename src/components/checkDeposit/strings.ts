/*
 * Registers the titles of the deposit steps and the label of the reference number. The step
 * builders and the card look them up by these keys, so a key must be renamed in both places.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transactionDetailsRdcCheckSubmitted: 'Check submitted',
  transactionDetailsRdcCheckApproved: 'Check approved',
  transactionDetailsRdcCheckFundsAvailable: 'Funds available',
  transactionDetailsRdcEarlyFundsAvailable: 'Part of the funds available',
  transactionDetailsRdcTotalFundsAvailable: 'All funds available',
  transactionDetailsRdcCheckDeclined: 'Check declined',
  transactionDetailsRdcCheckReturned: 'Check returned unpaid',

  rdcSubmittedReferenceNumber: 'Reference number',
});
