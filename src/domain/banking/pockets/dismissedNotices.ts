import { getItemFromAsyncStorage } from '@/core/storage/asyncStorage';
import type { BankingPocket, PocketDispute, PocketRefundDetails } from '../endpoints';

/** Where it is kept that a customer has put away the notice of a dispute or a refund. */
export const dismissedDisputeKey = (userId: string, disputeId: string) =>
  `${userId}:DISMISSED_DISPUTE:${disputeId}`;
export const dismissedRefundKey = (userId: string, refundId: string | number) =>
  `${userId}:DISMISSED_REFUND:${refundId}`;

const isDismissed = async (key: string) => (await getItemFromAsyncStorage(key)) !== null;

/** The first item that passes a test which takes its time; all are tested at once. */
export async function findAsync<Item>(
  items: Item[],
  test: (item: Item) => Promise<unknown>,
): Promise<Item | undefined> {
  const results = await Promise.all(items.map(test));
  return items.find((_, index) => results[index]);
}

/** A dispute that the customer won and hasn't been told of yet. */
export const pocketResolvedDisputeNotDismissed = (
  { disputes = [] }: Pick<BankingPocket, 'disputes'>,
  userId: string,
): Promise<PocketDispute | undefined> =>
  findAsync(
    disputes,
    async ({ dispute_id, is_resolved, is_in_favor_of_card_holder }) =>
      !(await isDismissed(dismissedDisputeKey(userId, dispute_id))) &&
      is_resolved === true &&
      is_in_favor_of_card_holder === true,
  );

export async function pocketRefundNotDismissed(
  { loan_purchase_refund_details: refund }: Pick<BankingPocket, 'loan_purchase_refund_details'>,
  userId: string,
): Promise<PocketRefundDetails | undefined> {
  if (!refund?.last_refund_trn_id) return undefined;
  const key = dismissedRefundKey(userId, refund.last_refund_trn_id);
  return (await isDismissed(key)) ? undefined : refund;
}
