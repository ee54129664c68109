import { createElement, Fragment, type FunctionComponent, type ReactNode } from 'react';
import { closeButtonHeader } from '@/core/header/closeButtonHeaders';
import { DIALOG_PAGE } from '@/core/navigation/dialogPage';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { makeStack } from '@/core/navigation/makeStack';
import { useFetchInPauses } from '@/core/navigation/useFetchInPauses';
import { useIsBalanceAwaited } from '@/domain/home/useIsBalanceAwaited';
import { CoveredPage } from '@/modules/signIn/returning/PageCover';
import { transactionScreens } from '@/modules/transactions/screens';
import { hasTabs } from '@/platform/hasTabs';
import { checklistScreenOptions } from '@/tabs/home/checklist/checklistScreenOptions';
import { useGetHomeScreenVisibleCards } from '@/tabs/home/page/useGetHomeScreenVisibleCards';
import { LandingTabs } from '@/tabs/landing/LandingTabs';
import { MoveMoneyStack, mostUsedMoneyScreens } from './MoveMoneyStack';
import type { AppRoutes } from './routes';

export { preloadHome } from '@/tabs/home/page/HomeSections';

const creditCardSettings = () => import('@/modules/creditCard/settings/CreditCardSettingsStack');

const FROM_BELOW = { animation: 'slide_from_bottom' } as const;
const INTERSTITIAL = { headerShown: true, header: closeButtonHeader, ...FROM_BELOW } as const;

/** Whether the offer of a credit builder account opens over the tab that made it. */
const isOfferOver = (params: AppRoutes['CreditBuilderOnboarding']) =>
  params?.screen === 'OnboardingCreditBuilderScreen' &&
  ['HomeTab', 'Discover'].includes(params.params?.hostScreen ?? '');

const CryptoStack = lazyScreen(() =>
  import('@/modules/crypto/CryptoStack').then((module) => module.CryptoStack),
);

const InvestStack = lazyScreen(() =>
  import('@/modules/invest/InvestStack').then((module) => module.InvestStack),
);

const CashAdvanceStack = lazyScreen(() =>
  import('@/modules/cashAdvance/CashAdvanceStack').then((module) => module.CashAdvanceStack),
);

const CrewlineStack = lazyScreen(() =>
  import('@/modules/crewline/CrewlineStack').then((module) => module.CrewlineStack),
);

const WirelessStack = lazyScreen(() =>
  import('@/modules/wireless/WirelessStack').then((module) => module.WirelessStack),
);

/** Moving money is at hand on every screen, and so is what the customer's cards on home lead to. */
function FetchNextProducts({ children }: { children: ReactNode }) {
  const cards = useGetHomeScreenVisibleCards();
  useFetchInPauses(useIsBalanceAwaited(), [
    ...mostUsedMoneyScreens,
    // A computer that wakes may have no network yet.
    ...(hasTabs ? [CoveredPage] : []),
    ...(cards.showCryptoCard ? [CryptoStack] : []),
    ...(cards.showInvestCard ? [InvestStack] : []),
    ...(cards.showWirelessCard ? [WirelessStack] : []),
    ...(cards.showCrewlineCard ? [CrewlineStack] : []),
    ...(cards.showBankingCard ? [CashAdvanceStack] : []),
  ]);
  return createElement(Fragment, null, children);
}

/** The condition is written out, because the bundler then leaves these tools out of what customers get. */
const testerScreens = (
  __DEV__ || process.env.EXPO_PUBLIC_APP_ENV === 'staging'
    ? {
        TestAccount: lazyScreen(() =>
          import('@/developerTools/testAccount/TestAccountStack').then(
            (module) => module.TestAccountStack,
          ),
        ),
      }
    : {}
) as { TestAccount: FunctionComponent };

/** The signed-in app: the main tabs, and what opens over them. */
export const AppStack = makeStack<AppRoutes>(
  {
    Landing: LandingTabs,
    Profile: lazyScreen(() =>
      import('@/tabs/profile/ProfileAccountStack').then((module) => module.ProfileAccountStack),
    ),
    AccountActivationChecklist: {
      screen: lazyScreen(() =>
        import('@/tabs/home/checklist/AccountActivationChecklistScreen').then(
          (module) => module.AccountActivationChecklistScreen,
        ),
      ),
      options: checklistScreenOptions,
    },
    ActivationCheckListAddCard: lazyScreen(() =>
      import('@/tabs/home/checklist/ActivationCheckListAddCardStack').then(
        (module) => module.ActivationCheckListAddCardStack,
      ),
    ),
    InAppOnboarding: lazyScreen(() =>
      import('./onboardingStacks').then((module) => module.OnboardingStack),
    ),
    InAppOnboardBanking: lazyScreen(() =>
      import('@/modules/onboardBanking/inApp/InAppOnboardBankingStack').then(
        (module) => module.InAppOnboardBankingStack,
      ),
    ),
    CrossSell: {
      screen: lazyScreen(() =>
        import('@/modules/crossSell/CrossSellStack').then((module) => module.CrossSellStack),
      ),
      options: FROM_BELOW,
    },
    AppReviewDialog: {
      screen: lazyScreen(() =>
        import('@/modules/appReview/AppReviewDialog').then((module) => module.AppReviewDialog),
      ),
      options: DIALOG_PAGE,
    },
    ExitSpeedbumpModal: {
      screen: lazyScreen(() =>
        import('./onboardingStacks').then((module) => module.ExitSpeedbumpModal),
      ),
      options: DIALOG_PAGE,
    },
    PlusUnlockedInterstitial: {
      screen: lazyScreen(() =>
        import('@/modules/plus/PlusUnlockedInterstitial').then(
          (module) => module.PlusUnlockedInterstitial,
        ),
      ),
      options: INTERSTITIAL,
    },
    CreditCardWelcomeFTUX: {
      screen: lazyScreen(() =>
        import('@/modules/creditCard/welcome/CreditCardWelcomeFTUXScreen').then(
          (module) => module.CreditCardWelcomeFTUXScreen,
        ),
      ),
      options: INTERSTITIAL,
    },
    CreditCardGRVPlusInterstitial: {
      screen: lazyScreen(() =>
        import('@/modules/creditCard/welcome/CreditCardGRVPlusInterstitialScreen').then(
          (module) => module.CreditCardGRVPlusInterstitialScreen,
        ),
      ),
      options: INTERSTITIAL,
    },
    CreditBuilderGraduationInterstitial: {
      screen: lazyScreen(() =>
        import('@/modules/creditBuilder/graduation/CreditBuilderGraduationInterstitialScreen').then(
          (module) => module.CreditBuilderGraduationInterstitialScreen,
        ),
      ),
      options: INTERSTITIAL,
    },
    CheckingSavingSignUp: {
      screen: lazyScreen(() =>
        import('@/tabs/home/signUp/CheckingSavingSignUp').then(
          (module) => module.CheckingSavingSignUp,
        ),
      ),
      options: INTERSTITIAL,
    },
    AccountRecovery: lazyScreen(() =>
      import('@/modules/signIn/recovery/AccountRecoveryStack').then(
        (module) => module.AccountRecoveryStack,
      ),
    ),
    Plaid: lazyScreen(() =>
      import('@/modules/bankLinking/PlaidScreen').then((module) => module.PlaidScreen),
    ),
    ReturnFromBank: lazyScreen(() =>
      import('@/modules/bankLinking/ReturnFromBankScreen').then(
        (module) => module.ReturnFromBankScreen,
      ),
    ),
    DebitCard: lazyScreen(() =>
      import('@/modules/bankLinking/debitCard/DebitCardStack').then(
        (module) => module.DebitCardStack,
      ),
    ),
    DebitOCTDetail: lazyScreen(() =>
      import('@/modules/bankLinking/debitCard/DebitOCTDetailStack').then(
        (module) => module.DebitOCTDetailStack,
      ),
    ),
    FinancialDevices: lazyScreen(() =>
      import('@/modules/bankLinking/financialDevices/FinancialDevicesStack').then(
        (module) => module.FinancialDevicesStack,
      ),
    ),
    DelinquentLoan: {
      screen: lazyScreen(() =>
        import('@/modules/loans/takeover/DelinquentLoanStack').then(
          (module) => module.DelinquentLoanStack,
        ),
      ),
      options: FROM_BELOW,
    },
    LoanDetail: lazyScreen(() =>
      import('./LoanDetailStack').then((module) => module.LoanDetailStack),
    ),
    CreditBuilderPaymentSuccess: {
      screen: lazyScreen(() =>
        import('@/modules/creditBuilder/payment/CreditBuilderPaymentSuccessModal').then(
          (module) => module.CreditBuilderPaymentSuccessModal,
        ),
      ),
      options: DIALOG_PAGE,
    },
    CreditBuilderOnboarding: {
      screen: lazyScreen(() =>
        import('./CreditBuilderOnboardingStack').then(
          (module) => module.CreditBuilderOnboardingStack,
        ),
      ),
      options: ({ route: { params } }) => (isOfferOver(params) ? FROM_BELOW : {}),
    },
    CreditBuilderDetail: lazyScreen(() =>
      import('./CreditBuilderDetailStack').then((module) => module.CreditBuilderDetailStack),
    ),
    Card: lazyScreen(() =>
      import('@/modules/debitCard/CardStack').then((module) => module.CardStack),
    ),
    BankingSettings: lazyScreen(() =>
      import('./BankingSettingsStack').then((module) => module.BankingSettingsStack),
    ),
    CryptoStack,
    Invest: InvestStack,
    CashAdvance: {
      screen: CashAdvanceStack,
      options: FROM_BELOW,
    },
    ...testerScreens,
    BuilderCard: {
      screen: lazyScreen(() =>
        import('@/modules/banking/builderCard/BuilderCardStack').then(
          (module) => module.BuilderCardStack,
        ),
      ),
      options: FROM_BELOW,
    },
    TamloQR: {
      screen: lazyScreen(() =>
        import('@/modules/tamloQR/TamloQRStack').then((module) => module.TamloQRStack),
      ),
      options: FROM_BELOW,
    },
    CardActivation: {
      screen: lazyScreen(() =>
        import('./CardActivationStack').then((module) => module.CardActivationStack),
      ),
      options: FROM_BELOW,
    },
    CardSwitcher: {
      screen: lazyScreen(() =>
        import('@/modules/cardSwitcher/CardSwitcherStack').then(
          (module) => module.CardSwitcherStack,
        ),
      ),
      options: FROM_BELOW,
    },
    ConfirmPermanentCard: {
      screen: lazyScreen(() =>
        import('@/modules/debitCard/permanentCard/ConfirmPermanentCardStack').then(
          (module) => module.ConfirmPermanentCardStack,
        ),
      ),
      options: FROM_BELOW,
    },
    Wallet: lazyScreen(() =>
      import('@/modules/wallet/WalletStack').then((module) => module.WalletStack),
    ),
    SavePocket: lazyScreen(() =>
      import('./SavePocketStack').then((module) => module.SavePocketStack),
    ),
    PaycheckAutosave: {
      screen: lazyScreen(() =>
        import('@/modules/paycheckAutosave/PaycheckAutosaveStack').then(
          (module) => module.PaycheckAutosaveStack,
        ),
      ),
      options: FROM_BELOW,
    },
    ReferAFriend: {
      screen: lazyScreen(() =>
        import('@/modules/referAFriend/ReferAFriendStack').then(
          (module) => module.ReferAFriendStack,
        ),
      ),
      options: FROM_BELOW,
    },
    CreditCardStack: lazyScreen(() =>
      import('@/modules/creditCard/CreditCardStack').then((module) => module.CreditCardStack),
    ),
    CreditCardInAppOnboarding: {
      screen: lazyScreen(() =>
        import('@/modules/onboardCreditCard/CreditCardInAppOnboardingStack').then(
          (module) => module.CreditCardInAppOnboardingStack,
        ),
      ),
      options: FROM_BELOW,
    },
    CreditCardSettingsStack: lazyScreen(
      async () => (await creditCardSettings()).CreditCardSettingsStack,
    ),
    WalletCreditCardSettingsStack: lazyScreen(
      async () => (await creditCardSettings()).WalletCreditCardSettingsStack,
    ),
    PayLater: lazyScreen(() => import('./PayLaterStack').then((module) => module.PayLaterStack)),
    Points: lazyScreen(() =>
      import('@/modules/points/PointsStack').then((module) => module.PointsStack),
    ),
    Rewards: lazyScreen(() =>
      import('@/modules/rewards/RewardsStack').then((module) => module.RewardsStack),
    ),
    GlobalTransfer: {
      screen: lazyScreen(() =>
        import('@/modules/globalTransfer/GlobalTransferStack').then(
          (module) => module.GlobalTransferStack,
        ),
      ),
      options: FROM_BELOW,
    },
    Crewline: CrewlineStack,
    Wireless: WirelessStack,
    CustomerSupport: lazyScreen(() =>
      import('@/modules/supportChat/phoneAgent/CustomerSupportStack').then(
        (module) => module.CustomerSupportStack,
      ),
    ),
    ...transactionScreens,
    MoveMoney: { screen: MoveMoneyStack, options: FROM_BELOW },
  },
  {
    screenOptions: { headerShown: false },
    layout: FetchNextProducts,
  },
);
