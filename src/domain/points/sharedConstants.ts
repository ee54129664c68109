import type { CheckingOfferConstants } from '@/domain/crossSell/endpoints';

/** Amounts are dollars. */
export type ReferFriendBenefits = {
  referral_link?: string;
  cash_back?: number;
  /** What the friend has to spend first. */
  minimum_spend?: number;
};

declare module '@/core/api/sharedConstants/SharedConstants' {
  interface SharedConstants {
    wallet?: { tamlo_refer_a_friend_benefits?: ReferFriendBenefits } & CheckingOfferConstants;
  }
}
