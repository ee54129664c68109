/** The product families whose colours a component can take. */
export const PRODUCT_NAMES = [
  'Brand',
  'Cash',
  'CreditBuilder',
  'CreditCard',
  'CreditScore',
  'Crewline',
  'Crypto',
  'Custom',
  'Invest',
  'Loans',
  'Points',
  'RoundUps',
  'Savings',
  'Wallet',
  'Wireless',
] as const;

export type ProductName = (typeof PRODUCT_NAMES)[number];
