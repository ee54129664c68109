import type { NavigatorScreenParams } from '@react-navigation/native';
import type {
  SignedOutTestAccountRoutes,
  TestAccountRoutes,
} from '@/developerTools/testAccount/routes';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import type { AppReviewRoutes } from '@/modules/appReview/routes';
import type { BuilderCardStackRoutes } from '@/modules/banking/builderCard/routes';
import type { BankingSettingsStackRoutes } from '@/modules/banking/settings/routes';
import type { DebitCardRoutes, DebitOCTDetailRoutes } from '@/modules/bankLinking/debitCard/routes';
import type { BankLinkingRoutes } from '@/modules/bankLinking/routes';
import type { CardSwitcherStackRoutes } from '@/modules/cardSwitcher/routes';
import type { CashAdvanceStackRoutes } from '@/modules/cashAdvance/routes';
import type { GraduationRoutes } from '@/modules/creditBuilder/graduation/routes';
import type { CreditBuilderDetailStackRoutes } from '@/modules/creditBuilder/routes';
import type { CreditCardStackRoutes } from '@/modules/creditCard/routes';
import type { CreditCardSettingsStackRoutes } from '@/modules/creditCard/settings/routes';
import type { CreditCardWelcomeRoutes } from '@/modules/creditCard/welcome/routes';
import type { CrewlineStackRoutes } from '@/modules/crewline/routes';
import type { CrossSellStackRoutes } from '@/modules/crossSell/routes';
import type { CryptoStackRoutes } from '@/modules/crypto/routes';
import type { CardActivationStackRoutes } from '@/modules/debitCard/activation/routes';
import type { ConfirmPermanentCardStackRoutes } from '@/modules/debitCard/permanentCard/routes';
import type { CardStackRoutes } from '@/modules/debitCard/routes';
import type { GlobalTransferStackRoutes } from '@/modules/globalTransfer/routes';
import type { InvestStackRoutes } from '@/modules/invest/routes';
import type { LoanDetailStackRoutes } from '@/modules/loans/routes';
import type { DelinquentLoanRoutes } from '@/modules/loans/takeover/routes';
import type { MoveMoneyRoutes } from '@/modules/moneyMovement/routes';
import type { InAppOnboardBankingStackRoutes } from '@/modules/onboardBanking/routes';
import type { CreditBuilderOnboardingStackRoutes } from '@/modules/onboardCreditBuilder/routes';
import type { CreditCardInAppOnboardingStackRoutes } from '@/modules/onboardCreditCard/routes';
import type { OnboardingStackRoutes } from '@/modules/onboarding/routes';
import type { PaycheckAutosaveStackRoutes } from '@/modules/paycheckAutosave/routes';
import type { PayLaterStackRoutes } from '@/modules/payLater/routes';
import type { PlusRoutes } from '@/modules/plus/routes';
import type { PointsStackRoutes } from '@/modules/points/routes';
import type { ReferAFriendStackRoutes, RefereeRoutes } from '@/modules/referAFriend/routes';
import type { RewardsStackRoutes } from '@/modules/rewards/routes';
import type { SavePocketStackRoutes } from '@/modules/savePocket/routes';
import type { AccountRecoveryStackRoutes } from '@/modules/signIn/recovery/routes';
import type { PasscodeSignInRoutes, SignInRoutes } from '@/modules/signIn/routes';
import type { CustomerSupportStackRoutes } from '@/modules/supportChat/routes';
import type { TamloQRRoutes } from '@/modules/tamloQR/routes';
import type { TransactionsRoutes } from '@/modules/transactions/routes';
import type { WalletEcomStackRoutes } from '@/modules/wallet/checkout/routes';
import type { WalletOfferRoutes } from '@/modules/wallet/latestOffer/routes';
import type { WalletStackRoutes } from '@/modules/wallet/routes';
import type { WebViewRoutes } from '@/modules/webView/routes';
import type { WirelessStackRoutes } from '@/modules/wireless/routes';
import type { ActivationChecklistRoutes } from '@/tabs/home/checklist/routes';
import type { HomeRoutes } from '@/tabs/home/routes';
import type { SignUpRoutes } from '@/tabs/home/signUp/routes';
import type { LandingRoutes } from '@/tabs/landing/routes';
import type { ProfileRoutes } from '@/tabs/profile/routes';

/** The root stacks, of which one at a time is mounted, and what opens over any of them. */
export type RootStackRoutes = {
  Auth: NavigatorScreenParams<AuthRoutes> | undefined;
  PasscodeReturn: NavigatorScreenParams<PasscodeSignInRoutes> | undefined;
  App: NavigatorScreenParams<AppRoutes> | undefined;
  Ecom: NavigatorScreenParams<WalletEcomStackRoutes> | undefined;
  PosLoanOnboarding: NavigatorScreenParams<PosLoanOnboardingScreens> | undefined;
  PostBankingOnboarding: undefined;
  WebView: NavigatorScreenParams<WebViewRoutes>;
};

/** Signing in and signing up. */
export type AuthRoutes = SignInRoutes &
  OnboardingStackRoutes &
  WalletOfferRoutes &
  RefereeRoutes &
  SignedOutTestAccountRoutes;

/** The signed-in app: the main tabs, and what opens over them. */
export type AppRoutes = LandingRoutes &
  AccountRecoveryStackRoutes &
  ActivationChecklistRoutes &
  AppReviewRoutes &
  BankingSettingsStackRoutes &
  BankLinkingRoutes &
  BuilderCardStackRoutes &
  CardActivationStackRoutes &
  CardStackRoutes &
  CardSwitcherStackRoutes &
  CashAdvanceStackRoutes &
  ConfirmPermanentCardStackRoutes &
  CreditBuilderDetailStackRoutes &
  CreditBuilderOnboardingStackRoutes &
  CreditCardInAppOnboardingStackRoutes &
  CreditCardSettingsStackRoutes &
  CreditCardStackRoutes &
  CreditCardWelcomeRoutes &
  CrewlineStackRoutes &
  CrossSellStackRoutes &
  CryptoStackRoutes &
  CustomerSupportStackRoutes &
  DelinquentLoanRoutes &
  GlobalTransferStackRoutes &
  GraduationRoutes &
  InAppOnboardBankingStackRoutes &
  InvestStackRoutes &
  LoanDetailStackRoutes &
  Omit<OnboardingStackRoutes, 'Onboarding'> &
  PaycheckAutosaveStackRoutes &
  PayLaterStackRoutes &
  PlusRoutes &
  PointsStackRoutes &
  ReferAFriendStackRoutes &
  RewardsStackRoutes &
  SavePocketStackRoutes &
  SignUpRoutes &
  TamloQRRoutes &
  TestAccountRoutes &
  TransactionsRoutes &
  WalletStackRoutes &
  WirelessStackRoutes & {
    DebitCard: NavigatorScreenParams<DebitCardRoutes> | undefined;
    DebitOCTDetail: NavigatorScreenParams<DebitOCTDetailRoutes> | undefined;
    Profile: NavigatorScreenParams<ProfileRoutes> | undefined;
    MoveMoney: NavigatorScreenParams<MoveMoneyRoutes> | undefined;
  };

// Known on all floors, so that a button or a link can only name what there is.
declare global {
  namespace ReactNavigation {
    /** Home opens its own pages by themselves. */
    interface RootParamList extends RootStackRoutes, AuthRoutes, AppRoutes, HomeRoutes {}
  }
}
