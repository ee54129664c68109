/**
 * Banking can be opened without parameters or with a page to begin on.
 */
export type BankingRoutes = { Banking: { initPage?: 'checking' | 'savings' } | undefined };
