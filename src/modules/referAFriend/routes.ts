import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ProductType } from '@/core/products/productTypes';
import type { CampaignParams } from '@/domain/referAFriend/useReferralCampaign';
import type { NonVantuContact } from '@/domain/vantuToVantu/endpoints';

/** For customers who invite friends, which only phones can. */
export type ReferAFriendRoutes = {
  BankingReferAFriendScreen: CampaignParams | undefined;
  BankingReferAFriendPhoneSelector: CampaignParams & {
    contact: Pick<NonVantuContact, 'display_name' | 'phone_numbers'>;
  };
  BankingReferAFriendDetails: CampaignParams | undefined;
  BankingReferAFriendReminderInterstitial: CampaignParams | undefined;
};

export type ReferAFriendStackRoutes = {
  ReferAFriend: NavigatorScreenParams<ReferAFriendRoutes> | undefined;
};

/** Stands in the signed-out stack, for the friend whom a link brings. */
export type RefereeRoutes = {
  ReferAFriendWebMarketing: { referralCode: string; campaignId: string; product: ProductType };
};
