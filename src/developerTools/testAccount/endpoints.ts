import type { Partner } from '@/core/products/partner';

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

/** The kinds of account that can be made, as testers call them. */
export const AccountType = {
  DEBIT_ONLY: 'Debit Only',
  POS_LOAN: 'POS Loan',
  DDA_POS_LOAN: 'DDA and POS Loan',
  JHOOK_LITE: 'JHook Lite',
  JHOOK_COMPLETE: 'JHook Complete',
  GV_ASSOCIATE: 'GV Associate',
  GV_SHOPPER: 'GV Shopper',
  ORRIN: 'Crewline',
  TESSEL: 'Tessel',
  CREDIT_BUILDER: 'Credit Builder',
  CREDIT_CARD_ONLY: 'Credit Card Only',
  TAMLO_ONLY: 'Tamlo Only',
} as const;

export type AccountType = keyof typeof AccountType;

/** Made with its products, as if it had long been there. */
export type NewTestUser = { accountType: AccountType };

/** Made by an application that came through a partner. */
export type NewOnboardedTestUser = NewTestUser & { partner: Partner };

/** What its owner signs in with. */
export type TestUser = {
  firstName: string;
  lastName: string;
  /** With its country code. */
  phone: string;
  email: string;
  /** Is sent to the phone, too. */
  code: string;
  passcode: string;
};
