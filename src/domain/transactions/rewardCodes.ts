import { templateTs1 } from '@/core/strings/templateTs1';
import { LIFETIME_REWARD_TRN_CODES as CODES } from './trnCodes';
import './strings';

/** What paying with the wallet earns. */
export const FINXACT_REWARDS_TRN_CODES_DEALS: readonly string[] = [
  CODES.TAMLO_INSTANT_REWARD,
  CODES.TAMLO_SWEEP,
];

/** What paying with the debit card earns. */
export const FINXACT_REWARDS_TRN_CODES_REWARDS: readonly string[] = [
  CODES.KARD_FUNDING,
  CODES.KARD_CLAWBACK,
  CODES.GROVANE_3_PERCENT_REWARDS,
  CODES.REWARDS,
  CODES.REWARDS_MANUAL,
  CODES.REWARDS_COURTESY,
  CODES.REWARDS_REDEMPTION,
  CODES.VANTU_TAP_OFFERS,
  CODES.UPSIDE_FUNDING,
];

export const FINXACT_PROMOTION_TRN_CODES: readonly string[] = [
  CODES.PROMOTIONAL_TRANSACTION_BILL_PAY,
  CODES.TESSEL_GAS_OFFER_SEPTEMBER_2023,
  CODES.REWARDS_GENERAL,
  CODES.TEMP_CARD_PROMO_REBATE,
  CODES.ORRIN_FENNIX_BONUS,
  CODES.PROMOTIONS,
  CODES.PROMOTIONAL_TRANSACTION_10_SPEND,
  CODES.DIRECT_DEPOSIT_PROMO,
  CODES.PROMOTIONAL_CREDIT_REFERRAL,
  CODES.TEMP_CARD_SPEND_PROMOTION,
  CODES.ORRIN_SAVE_BONUS,
];

const CASHBACK = [
  ...FINXACT_REWARDS_TRN_CODES_REWARDS,
  ...FINXACT_PROMOTION_TRN_CODES,
  ...FINXACT_REWARDS_TRN_CODES_DEALS,
];

/** The codes of each kind of reward. A code counts for the first kind that has it. */
export const LIFETIME_VALUES_CATEGORIES = {
  cashback: CASHBACK,
  interests: [CODES.INTEREST_POSTING],
  roundups: [CODES.CARD_AUTO_SAVE],
  debit_rewards: FINXACT_REWARDS_TRN_CODES_REWARDS,
  bonuses: FINXACT_PROMOTION_TRN_CODES,
} as const satisfies Record<string, readonly string[]>;

export type LifetimeRewardCategory = keyof typeof LIFETIME_VALUES_CATEGORIES;

const CATEGORIES = Object.entries(LIFETIME_VALUES_CATEGORIES) as [
  LifetimeRewardCategory,
  readonly string[],
][];

export const mapTrnCodeToLifetimeRewardCategory = (
  code: string | undefined,
): LifetimeRewardCategory | undefined =>
  code ? CATEGORIES.find(([, codes]) => codes.includes(code))?.[0] : undefined;

export const mapLifetimeRewardTrnDescription = (row: { trnCode: string; description: string }) =>
  CASHBACK.includes(row.trnCode)
    ? templateTs1('lifetimeRewardsDetailsCashbackTitle')
    : row.description;

export const isRewardCategory = ({ trnCode }: { trnCode?: string }): boolean =>
  mapTrnCodeToLifetimeRewardCategory(trnCode) !== undefined;

/** Money that the customer got as a present, of whichever kind. */
export const isPromotionOrRewardsTransferType = (code: string): boolean => CASHBACK.includes(code);
