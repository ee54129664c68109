/*
 * Picks one of three mutations by the reason and sends it the account id, which the hook finds
 * itself, and the card id from the caller. A failure is logged and then thrown on, so the caller
 * decides what to show. One loading flag stands for all three requests.
 */
import { baseLogger } from '@/core/logger/baseLogger';
import {
  useReplaceCardMutation,
  useReportCardLostMutation,
  useReportCardStolenMutation,
} from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import type { CreditCardReplaceReason } from '../settings/routes';

const logger = baseLogger.extend('useReplaceCreditCard');

type Order = { card_id: string; reason: CreditCardReplaceReason };

/** Orders a new card in the way that suits the reason. Rejects when that failed. */
export function useReplaceCreditCard() {
  const account_id = useCreditCardAccountId();
  const [replace, replacing] = useReplaceCardMutation();
  const [reportLost, reportingLost] = useReportCardLostMutation();
  const [reportStolen, reportingStolen] = useReportCardStolenMutation();
  // The keys must cover CreditCardReplaceReason: a new reason without an entry makes the lookup by
  // `reason` fail to compile under strict checking.
  const requests = { damaged: replace, lost: reportLost, stolen: reportStolen };

  async function handleReplaceCard({ card_id, reason }: Order) {
    try {
      // Thrown inside the try, so a missing account is logged and rejects just as a failed request
      // does.
      if (!account_id) throw new Error('Account ID is required');
      // Without unwrap, a failed mutation resolves with an `error` field, and the failure would
      // pass for success.
      await requests[reason]({ account_id, card_id }).unwrap();
    } catch (error) {
      logger.error('Error replacing card', { error });
      throw error;
    }
  }

  const isLoading = replacing.isLoading || reportingLost.isLoading || reportingStolen.isLoading;
  return [handleReplaceCard, { isLoading }] as const;
}
