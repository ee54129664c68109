import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';

export type RewardsRoutes = {
  RewardsOffersScreen:
    | {
        isModal?: boolean;
        /** Going back leads home, and not to the page that led here. */
        navigateHomeOnBack?: boolean;
        isOfferSheetOpen?: boolean;
      }
    | undefined;
  TileRewardsDetailsScreen: { rewardOfferId?: string } | undefined;
  UpsideRewardsScreen: undefined;
  /** Without an offer it tells of offers nearby in general. */
  UpsideRewardsDetailsModal: { offerId?: string; isModal: true };

  /** What the account has brought in over its life. */
  ValueShowcaseTransactions: undefined;
  HowToSaveMore: undefined;

  // Links lead here.
  GasRewardsDetails: undefined;
  /** The id is that of an offer which the customer chooses by a tap. */
  VantuTap: { id: string };
};

export type RewardsScreen<Name extends keyof RewardsRoutes> = NativeStackScreenProps<
  RewardsRoutes,
  Name
>;

export type RewardsStackRoutes = { Rewards: NavigatorScreenParams<RewardsRoutes> | undefined };
