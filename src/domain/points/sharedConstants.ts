import type { CheckingOfferConstants } from '@/domain/crossSell/endpoints';

/** Amounts are dollars. */
export type ReferFriendBenefits = {
  referral_link?: string;
  cash_back?: number;
  /** What the friend has to spend first. */
  minimum_spend?: number;
};

type Benefit = { title?: string; subtitle?: string };

/** What newcomers are told of the wallet before the first question. */
export type WalletWelcomeTexts = {
  title?: string;
  easy?: Benefit;
  secure?: Benefit;
  rewards?: Benefit;
};

declare module '@/core/api/sharedConstants/SharedConstants' {
  interface SharedConstants {
    wallet?: {
      tamlo_refer_a_friend_benefits?: ReferFriendBenefits;
      tamlo_wallet_front_door_interstitial_benefits?: WalletWelcomeTexts;
    } & CheckingOfferConstants;
  }
}
