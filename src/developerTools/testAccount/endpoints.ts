/** Where the stand-in back end serves the test-data service. */
export const TEST_DATA_PATH = '/test-data';

export type AchPaycheck = {
  /** The account number of the pocket that is paid into. */
  psnNumber: string;
  /** Dollars. */
  amount: number;
  /** Who pays. */
  institution: string;
};

export type PinDebitPurchase = {
  userId: string;
  /** The account number of the pocket that pays. */
  posnAcctNbr: string;
  /** Dollars. */
  amount: number;
  merchant: string;
  streetAddress: string;
  city: string;
  postalCode: string;
};

export type NewChecklist = {
  userId: string;
  type: 'ONBOARDING' | 'STANDALONE';
  /** Such as "1.9C". */
  variant: string;
};
