import { templateTs1 } from '@/core/strings/templateTs1';
import { LinkedAccountStatus } from '@/domain/banking/endpoints';
import '../strings';

export function getAccountActionTextFromStatus(status: LinkedAccountStatus): string {
  switch (status) {
    case LinkedAccountStatus.SameDayMicroDepositPending:
      return templateTs1('linkedAccountsVerificationRequired');
    case LinkedAccountStatus.AutomaticMicroDepositPending:
    case LinkedAccountStatus.ManualReviewPending:
      return templateTs1('linkedAccountsPendingVerification');
    default:
      return templateTs1('linkedAccountsUnlinkButton');
  }
}
