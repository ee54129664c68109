import { templateTs1 } from '@/core/strings/templateTs1';
import { LinkedAccountStatus } from '@/domain/banking/endpoints';
import type { PlaidResult } from './usePlaid';
import './strings';

/** What the customer is told of an account that was linked or confirmed. */
export function describePlaidResult({ action, status }: PlaidResult) {
  if (status === LinkedAccountStatus.Active) {
    return {
      header:
        action === 'LINKED' ? templateTs1('plaidLinkedHeader') : templateTs1('plaidVerifiedHeader'),
      subheader: templateTs1('plaidReadySubheader'),
    };
  }
  return status === LinkedAccountStatus.SameDayMicroDepositPending
    ? {
        header: templateTs1('plaidMicroDepositsHeader'),
        subheader: templateTs1('plaidMicroDepositsSubheader'),
      }
    : {
        header: templateTs1('plaidReviewHeader'),
        subheader: templateTs1('plaidReviewSubheader'),
      };
}
