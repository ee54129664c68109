import type { DDACrossSellEntryPoint } from '@/core/onboarding/OnboardingState';
import { selectDDACrossSellEntryPoint } from '@/core/onboarding/onboardingSelectors';
import type { SequencedScreen } from '@/core/sequencer/uiSequencerSlice';
import type { RootState } from '@/core/store/rootReducer';
import type { PointsLedgerSummary } from '@/domain/points/endpoints';
import type { DebitRewardOfferData } from './DebitRewardOfferData';

/** What a place hands on that offers the account for a reason of its own. */
type Payloads = {
  /** Nothing when the customer came for cash back as such. */
  DEBIT_REWARDS: { debitRewardOfferData?: DebitRewardOfferData };
  POST_ONBOARDING: {
    /** Of the onboarding that has just ended. */
    onboardingChannel?: string;
    /** Where its turn on the sequencer is. */
    sequenceScreen?: SequencedScreen;
  };
  WELCOME_BONUS_TILE: PointsData;
  POINTS_INFO_CAROUSEL: PointsData;
};

type PointsData = {
  pointsData: { canUserViewPoints: boolean; pointsSummary?: PointsLedgerSummary };
};

type PlainTrigger =
  | 'CANCELLED_LOAN'
  | 'CASHBACK_BANNER'
  | 'DEAL_DETAILS'
  | 'DISCOVER_TAB_SHOWCASE_BANKING'
  | 'WALLET_ONLY_HOME_DDA_TILE'
  | 'DISCOVER_TAB_CLAIM_CASH'
  | 'PAYMENT_CONFIRMATION'
  | 'TAMLO_ECOMM_POST_SIGN_IN'
  | 'REDEEM_POINTS_HALF_SHEET'
  | 'DISCOVER_MORE_BANKING'
  | 'TAMLO_DEFAULT'
  | 'POINTS_INFO_INTERSTITIAL'
  | 'TAMLO_GREEN_TICKET'
  | 'POS_GREEN_TICKET'
  | 'DISCOVER_TAB_GAS_REWARDS'
  | 'REDEEM_POINTS_BRICK'
  | 'REDEEM_POINTS_TILE'
  | 'DISCOVER_TAB_CREDIT_BUILDER'
  | 'DISCOVER_TAB_DIRECT_DEPOSIT'
  | 'TAMLO_ECOM'
  | 'PARTNER_DDA_ONBOARDING'
  | 'WELCOME_BONUS_CELEBRATION_MODAL'
  | 'DISCOVER_TAB_CREDIT_SCORE'
  | 'DISCOVER_TAB_PLUS_BENEFITS'
  | 'WALLET_TO_DDA_COMPARISON_INTERSTITIAL'
  | 'POINTS_FEATURED_SHOWCASE_CARD';

type From = {
  /** The tab to go back to when the offer is closed. */
  exitTab?: string;
};

/** Why a customer of another product is offered the checking account. */
export type CrossSellEntryPoint =
  | (From & { trigger: PlainTrigger; payload?: undefined })
  | { [T in keyof Payloads]: From & { trigger: T; payload?: Payloads[T] } }[keyof Payloads];

export type CrossSellTrigger = CrossSellEntryPoint['trigger'];

/** The store keeps what a start has put there, whose payload only products know. */
export const asCrossSellEntryPoint = (entryPoint?: DDACrossSellEntryPoint) =>
  entryPoint as CrossSellEntryPoint | undefined;

export const selectCrossSellEntryPoint = (state: RootState) =>
  asCrossSellEntryPoint(selectDDACrossSellEntryPoint(state));
