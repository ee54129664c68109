/** Cash back that a transaction earned, in dollars. */
export type TransactionReward = {
  amount?: number;
  linked_transaction_id?: string;
  percentage?: number;
  is_gas_reward?: boolean;
};

type RewardedRow = { reward?: TransactionReward; rewards?: TransactionReward[] };

/** The rewards that a row of activity shows. */
export const buildRewardsTileProps = ({ reward, rewards }: RewardedRow) => {
  const earned = rewards?.length ? rewards : [reward];
  return earned.flatMap((entry) => (entry?.amount ? [{ ...entry, amount: entry.amount }] : []));
};
