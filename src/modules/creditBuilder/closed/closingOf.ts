type Closing = 'unpaid' | 'by law' | 'by the customer';

const CLOSINGS: Record<string, Closing | undefined> = {
  UNPAID_BALANCE: 'unpaid',
  BANKRUPTCY: 'by law',
  DECEASED: 'by law',
};

/** Why an account was closed; all other reasons are the customer's own. */
export const closingOf = (reason = ''): Closing => CLOSINGS[reason] ?? 'by the customer';
