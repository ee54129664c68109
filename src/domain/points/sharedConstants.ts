/** Amounts are dollars. */
export type ReferFriendBenefits = {
  referral_link?: string;
  cash_back?: number;
  /** What the friend has to spend first. */
  minimum_spend?: number;
};

declare module '@/core/api/sharedConstants/SharedConstants' {
  interface SharedConstants {
    wallet?: { refer_friend_benefits?: ReferFriendBenefits };
  }
}
