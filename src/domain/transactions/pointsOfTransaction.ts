/** Points that a transaction earned. */
export type TransactionPoints = {
  payout?: number;
  payout_type?: string;
  single_payout_multiplier?: number;
  tiered_payout_data?: unknown;
  linked_transaction_id?: string;
  linked_ledger_entry_id?: string;
  metadata?: { display_name?: string };
};

/** The payouts that a row of activity shows. */
export const buildPointsTileProps = ({ points }: { points?: TransactionPoints[] }) =>
  (points ?? []).flatMap(({ payout, metadata, ...rest }) =>
    payout ? [{ ...rest, payout, display_name: metadata?.display_name }] : [],
  );
