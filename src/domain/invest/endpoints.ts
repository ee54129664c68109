/** Papers of the brokerage account, below `INVEST_HALDEN_BASE_URL`. */
export const INVEST_DOCUMENT_PATHS = {
  STATEMENTS: '/accounts/:accountId/statements',
  TAX_DOCUMENTS: '/accounts/:accountId/tax-statements',
} as const;
