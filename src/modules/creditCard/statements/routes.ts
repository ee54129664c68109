/** The card's papers. They open within the profile, beside those of the other products. */
export type CreditCardStatementsRoutes = {
  StatementsCreditCard: undefined;
  /** `date` is the first day of what it covers, as yyyy-MM-dd. */
  StatementsCreditCardDocument: { statementId: string; date: string };
};
