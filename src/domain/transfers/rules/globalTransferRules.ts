/*
 * Joins the checks of a transfer abroad into the three questions asked of it: may one more be
 * made, does the account cover an amount without a quote, and can the quoted transfer go ahead.
 * Each set runs inside runRules, which stops at the first throw, and toSendRulesResult then shapes
 * the outcome for callers.
 */
import type { GlobalTransferSendLimits } from '@/domain/globalTransfer/endpoints';
import type { TransferAccount } from '../accounts/TransferAccount';
import { isTransferAccountDefined } from './accountChecks';
import {
  type GlobalTransferAmount,
  isGlobalTransferAmountValid,
  isGlobalTransferEstimatedAmountValid,
  isGlobalTransferVelocityLimitValid,
} from './globalTransferChecks';
import { runRules } from './runRules';
import { type SendRulesResult, toSendRulesResult } from './vantuToVantuRules';

/** Whether the customer may send money abroad once more. */
export const runGlobalTransferVelocityRules = (limits?: GlobalTransferSendLimits) =>
  toSendRulesResult(
    runRules(() => {
      // The month goes first: with none left in either period, its description is the one given.
      // Missing limits refuse here too.
      isGlobalTransferVelocityLimitValid(limits?.thirty_day?.velocity_limit);
      isGlobalTransferVelocityLimitValid(limits?.twenty_four_hour?.velocity_limit);
    }),
  );

/** Whether the account holds enough for an amount that has no quote yet. */
export const runGlobalTransferCurrencyAmountRules = (
  transfer: Parameters<typeof isGlobalTransferEstimatedAmountValid>[0],
) => toSendRulesResult(runRules(() => isGlobalTransferEstimatedAmountValid(transfer)));

type QuotedTransfer = Pick<
  GlobalTransferAmount,
  'transferSendAmount' | 'transferReceiveAmount' | 'quoteBy'
> & {
  /**
   * May be missing; its balance then counts as 0.
   */
  transferAccount?: TransferAccount;
  /** With the fee. */
  transferAmountTotal?: number;
  transferLimits?: GlobalTransferSendLimits;
};

/** Whether a quoted transfer can be made. */
export const runGlobalTransferRules = (transfer: QuotedTransfer): SendRulesResult =>
  toSendRulesResult(
    runRules(() => {
      // The account is checked before the amount. The amount check reads each period's
      // `amount_limit`, in dollars, while the velocity rules above read `velocity_limit`, a count
      // of transfers.
      const { transferAccount, transferLimits: limits } = transfer;
      isTransferAccountDefined('from', transferAccount);
      isGlobalTransferAmountValid({
        ...transfer,
        availableBalance: transferAccount?.availableBalance ?? 0,
        totalTransferAmount: transfer.transferAmountTotal,
        thirtyDayTransactionLimit: limits?.thirty_day?.amount_limit,
        twentyFourHourTransactionLimit: limits?.twenty_four_hour?.amount_limit,
      });
    }),
  );
