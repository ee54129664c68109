import type { SharedConstants } from '@/core/api/sharedConstants/SharedConstants';
// Add the sections of the credit card and the wallet.
import type {} from '@/domain/creditCard/sharedConstants';
import type { BankComparison } from '@/domain/crossSell/endpoints';
import type {} from '@/domain/crypto/sharedConstants';
import type {} from '@/domain/invest/sharedConstants';
import type {} from '@/domain/points/sharedConstants';
import {
  BANK_COMPARISON_BASE_URL,
  CONSTANTS_BASE_URL,
} from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { RATES } from '../banking/pockets/interestRates.ts';
import { CASH_BACK, WELCOME_BONUS } from '../creditCard/cardRewards.ts';
import { playsWebsites } from '../websites/playsWebsites.ts';
import { PLAN } from '../wireless/wirelessAccount.ts';
import { bankComparison, checkingOffer } from './checkingOffer.ts';

const NAME_RULE = { min_length: '1', max_length: '40', regex: "^[A-Za-zÀ-ÿ' -]+$" };

/** One section per product, as the app declares them. */
export const sharedConstants: SharedConstants = {
  banking: {
    min_monthly_direct_deposit: 500,
    min_monthly_balance: 5000,
    apy_info: {
      savings: {
        plus: { apy: RATES.plus },
        basic: { dd_to_non_dd_apy_ratio: RATES.plus / RATES.savings },
      },
      pay_autosave: { basic: { apy: RATES.paySavings } },
    },
    saving_pocket_apy_max: RATES.plus.toFixed(2),
    debit_oct_fee_percentage: 2,
    debit_oct_minimum_fee: 0.25,
    odfi_pull_transfers_upper_limit: 10_000,
    /** Until money came into the account for the first time. */
    odfi_pull_transfers_lower_limit: 500,
    max_number_of_user_generated_pockets: 5,
    global_transfer: {
      receiver_info_validation: {
        first_name: NAME_RULE,
        middle_name: { ...NAME_RULE, min_length: '0' },
        last_name: NAME_RULE,
        second_last_name: { ...NAME_RULE, min_length: '0' },
      },
      state_regulators: {
        AR: {
          display_name: 'Arkansas Securities Department',
          phone: '501-555-0110',
          url: 'https://securities.ar.example',
        },
        TX: {
          display_name: 'Texas Department of Banking',
          phone: '512-555-0120',
          url: 'https://banking.tx.example',
        },
      },
    },
  },
  bank_transfers: { estimated_days_min: 1, estimated_days_max: 3 },
  odfi_push_transfers: { estimated_days_min: 1, estimated_days_max: 3 },
  pos_loan: { late_fee: 15 },
  credit_card: {
    cash_back_percentage: CASH_BACK.anywhere,
    cash_back_percentage_grovane: CASH_BACK.grovane,
    cash_back_percentage_grovane_plus: CASH_BACK.grovanePlus,
    cash_rewards: {
      apr: {
        purchases_range_min: 20.24,
        purchases_range_max: 30.49,
        cash_advance_range_min: 31.24,
        cash_advance_range_max: 34.99,
      },
      fees: { cash_advance_flat_fee: 10, cash_advance_percentage_fee: 5 },
      welcome_bonus: WELCOME_BONUS.CASH_REWARDS,
    },
    grovane_spend: {
      apr: {
        purchases_range_min: 31.99,
        purchases_range_max: 31.99,
      },
      welcome_bonus: WELCOME_BONUS.GROVANE_SPEND,
    },
  },
  wallet: {
    ...checkingOffer,
    tamlo_refer_a_friend_benefits: {
      referral_link: 'https://go.tamlo.example/invite',
      cash_back: 10,
      minimum_spend: 50,
    },
    tamlo_wallet_front_door_interstitial_benefits: {
      title: 'One wallet for every store',
      easy: {
        title: 'Ready in minutes',
        subtitle: 'Your name, email and address are all it takes.',
      },
      secure: { title: 'Safe to pay with', subtitle: 'Stores never see your card number.' },
      rewards: {
        title: 'Points when you pay $10 or more',
        subtitle: 'Turn them into cash in the app.',
      },
    },
  },
  crypto: {
    crypto_xsell_promo_interstitial: {
      benefits: [
        { title: 'Start with $1', details: 'You don’t need to buy a whole coin.' },
        {
          title: 'Buy little by little',
          details: 'Every day, week or month, for an amount you set.',
        },
        { title: 'Sell when you like', details: 'The money goes to your checking account.' },
      ],
    },
  },
  invest: {
    fee_constants: [
      { key: 'SEC_FEE_MULTIPLIER', value: 0.000_027_8 },
      { key: 'SEC_FEE_MIN_DOLLARS', value: 0.01 },
      { key: 'TAF_FEE_DOLLARS_PER_SHARE', value: 0.000_166 },
      { key: 'TAF_FEE_MIN_DOLLARS', value: 0.01 },
      { key: 'TAF_FEE_MAX_DOLLARS', value: 8.3 },
    ],
    employment_status: [
      { key: 'EMPLOYED', value: 'Employed' },
      { key: 'SELF_EMPLOYED', value: 'Self-employed' },
      { key: 'STUDENT', value: 'Student' },
      { key: 'RETIRED', value: 'Retired' },
      { key: 'UNEMPLOYED', value: 'Not working' },
    ],
    regulatory_data_v2: [
      {
        key: 'is_brokerage_or_finra_employee',
        value: 'Do you, or does someone you live with, work for a broker or for its regulator?',
      },
      {
        key: 'is_senior_exec_or_shareholder',
        value: 'Do you run a public company, or own 10% or more of one?',
      },
    ],
  },
  wireless: { plan_cost: PLAN.price.amount, plan_name: 'Unlimited' },
};

export const constants: Service = {
  at: STAND_IN_PATHS.HALDEN,
  mayLack: [
    'apy_info',
    'purchases_range_min',
    'purchases_range_max',
    'cash_advance_range_min',
    'cash_advance_range_max',
    'fees',
    'welcome_bonus',
    'cash_back_percentage_grovane_plus',
    'tamlo_refer_a_friend_benefits',
    'crypto_xsell_promo_interstitial',
  ],
  routes: [
    openGet<SharedConstants>(`/${CONSTANTS_BASE_URL}`, () => sharedConstants),
    openGet<BankComparison>(`/${BANK_COMPARISON_BASE_URL}`, () => bankComparison),
  ].map(playsWebsites),
};
