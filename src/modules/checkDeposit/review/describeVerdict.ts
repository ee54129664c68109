import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PendingCheckDeposit } from '@/domain/checkDeposit/PendingCheckDeposit';
import '../strings';

/** Business days until the money of an accepted check is there. */
const ESTIMATED_DAYS = { rdcEstimatedDaysMin: 1, rdcEstimatedDaysMax: 5 };

/** A check that the bank is still at, or of which it says something new, isn't refused. */
export function describeVerdict({ processedState, depositAmount }: PendingCheckDeposit) {
  if (processedState === 'PROCESSED_OK') {
    return {
      header: templateTs1('remoteCheckDepositAcceptedHeader'),
      description: templateTs1('remoteCheckDepositAcceptedDescription', {
        amount: toCurrencyFormat(depositAmount),
        ...ESTIMATED_DAYS,
      }),
    };
  }
  if (processedState === 'PROCESSED_REJECTED') {
    return {
      header: templateTs1('remoteCheckDepositRejectedHeader'),
      description: templateTs1('remoteCheckDepositRejectedDescription'),
    };
  }
  return {
    header: templateTs1('remoteCheckDepositNeedsReviewHeader'),
    description: templateTs1('remoteCheckDepositNeedsReviewDescription'),
  };
}
