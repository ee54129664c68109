import type { RdcLimitDetail } from '@/domain/checkDeposit/endpoints';
import type { PendingCheckDeposit } from '@/domain/checkDeposit/PendingCheckDeposit';

export type CheckDepositInfoParams =
  { infoId: 'photo-tips' } | { infoId: 'limits-data'; limitsData?: RdcLimitDetail[] };

export type CheckDepositRoutes = {
  CheckDepositV2: undefined;
  /** The earlier form of it, for customers without `show_new_check_deposit_experience`. */
  CheckDeposit: undefined;
  CheckDepositStatusReview: { pendingCheckDeposit: PendingCheckDeposit };
  CheckDepositInfo: CheckDepositInfoParams;
  /** For customers who can't deposit checks yet. */
  CheckDepositCrossSellInterstitial: undefined;
};
