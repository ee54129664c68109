import type { AppDispatch } from '@/core/store/createStore';
import type { Utms } from '@/core/store/slices/utmsSlice';
import type { BankingPocket } from '@/domain/banking/endpoints';
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import type { SupportChatFirstScreen } from '@/domain/supportChat/firstScreen';
import type { BankingSwitches } from './bankingLinkHandlers';

export type LinkDispatch = AppDispatch;

/** Which of the customer's data is there; a link that needs more waits for it. */
export type LinkDependencies = {
  isPayLaterLoansReady: boolean;
  isPointsReady: boolean;
  isRewardsReady: boolean;
  isRewardsEligible: boolean;
  isBankingUserFeaturesReady: boolean;
  isBankingPocketsReady: boolean;
};

export type LinkUserData = {
  allPayLaterLoans?: PayLaterLoan[];
  pockets: BankingPocket[];
  hasCreditCard: boolean;
  isBankingUser: boolean;
  lacksChecking: boolean;
  /** Their account is no more than a card, and they may open a full one. */
  isBankingLite: boolean;
  banking: BankingSwitches;
  supportChat?: SupportChatFirstScreen;
};

/** Which generation of an onboarding a customer gets. */
export type DeepLinkFlags = {
  getOnboardingV2Enabled: () => boolean;
  getFrontDoorEnabled: () => boolean;
  getEcomV2Enabled: () => boolean;
  getGrovaneShopperV2Enabled: () => boolean;
  isLDFlagsInitialized: boolean;
};

/** What the app is like at the moment a link is followed. */
export type LinkContext = {
  dispatch: LinkDispatch;
  deferLink: (link: string) => void;
  dependencies: LinkDependencies;
  userData: LinkUserData;
  flags: DeepLinkFlags;
  /** Of the campaign that the app was started for. */
  launchUtms: Utms;
};
