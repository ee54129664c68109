export type StatementItem = {
  /** ISO date; the list goes by its UTC calendar. */
  date: string;
  statementId: string;
  /** Empty for statements whose document has to be fetched. */
  url: string;
  /** While the document is being fetched. */
  actionLoading?: boolean;
};
