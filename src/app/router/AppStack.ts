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

const CryptoStack = lazyScreen(() => import('@/modules/crypto/CryptoStack'), 'CryptoStack');

const InvestStack = lazyScreen(() => import('@/modules/invest/InvestStack'), 'InvestStack');

const CashAdvanceStack = lazyScreen(
  () => import('@/modules/cashAdvance/CashAdvanceStack'),
  'CashAdvanceStack',
);

const CrewlineStack = lazyScreen(() => import('@/modules/crewline/CrewlineStack'), 'CrewlineStack');

const WirelessStack = lazyScreen(() => import('@/modules/wireless/WirelessStack'), 'WirelessStack');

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
        TestAccount: lazyScreen(
          () => import('@/developerTools/testAccount/TestAccountStack'),
          'TestAccountStack',
        ),
      }
    : {}
) as { TestAccount: FunctionComponent };

/** The signed-in app: the main tabs, and what opens over them. */
export const AppStack = makeStack<AppRoutes>(
  {
    Landing: LandingTabs,
    Profile: lazyScreen(() => import('@/tabs/profile/ProfileAccountStack'), 'ProfileAccountStack'),
    AccountActivationChecklist: {
      screen: lazyScreen(
        () => import('@/tabs/home/checklist/AccountActivationChecklistScreen'),
        'AccountActivationChecklistScreen',
      ),
      options: checklistScreenOptions,
    },
    ActivationCheckListAddCard: lazyScreen(
      () => import('@/tabs/home/checklist/ActivationCheckListAddCardStack'),
      'ActivationCheckListAddCardStack',
    ),
    InAppOnboarding: lazyScreen(() => import('./onboardingStacks'), 'OnboardingStack'),
    InAppOnboardBanking: lazyScreen(
      () => import('@/modules/onboardBanking/inApp/InAppOnboardBankingStack'),
      'InAppOnboardBankingStack',
    ),
    CrossSell: {
      screen: lazyScreen(() => import('@/modules/crossSell/CrossSellStack'), 'CrossSellStack'),
      options: FROM_BELOW,
    },
    AppReviewDialog: {
      screen: lazyScreen(() => import('@/modules/appReview/AppReviewDialog'), 'AppReviewDialog'),
      options: DIALOG_PAGE,
    },
    ExitSpeedbumpModal: {
      screen: lazyScreen(() => import('./onboardingStacks'), 'ExitSpeedbumpModal'),
      options: DIALOG_PAGE,
    },
    PlusUnlockedInterstitial: {
      screen: lazyScreen(
        () => import('@/modules/plus/PlusUnlockedInterstitial'),
        'PlusUnlockedInterstitial',
      ),
      options: INTERSTITIAL,
    },
    CreditCardWelcomeFTUX: {
      screen: lazyScreen(
        () => import('@/modules/creditCard/welcome/CreditCardWelcomeFTUXScreen'),
        'CreditCardWelcomeFTUXScreen',
      ),
      options: INTERSTITIAL,
    },
    CreditCardGRVPlusInterstitial: {
      screen: lazyScreen(
        () => import('@/modules/creditCard/welcome/CreditCardGRVPlusInterstitialScreen'),
        'CreditCardGRVPlusInterstitialScreen',
      ),
      options: INTERSTITIAL,
    },
    CreditBuilderGraduationInterstitial: {
      screen: lazyScreen(
        () =>
          import('@/modules/creditBuilder/graduation/CreditBuilderGraduationInterstitialScreen'),
        'CreditBuilderGraduationInterstitialScreen',
      ),
      options: INTERSTITIAL,
    },
    CheckingSavingSignUp: {
      screen: lazyScreen(
        () => import('@/tabs/home/signUp/CheckingSavingSignUp'),
        'CheckingSavingSignUp',
      ),
      options: INTERSTITIAL,
    },
    AccountRecovery: lazyScreen(
      () => import('@/modules/signIn/recovery/AccountRecoveryStack'),
      'AccountRecoveryStack',
    ),
    Plaid: lazyScreen(() => import('@/modules/bankLinking/PlaidScreen'), 'PlaidScreen'),
    ReturnFromBank: lazyScreen(
      () => import('@/modules/bankLinking/ReturnFromBankScreen'),
      'ReturnFromBankScreen',
    ),
    DebitCard: lazyScreen(
      () => import('@/modules/bankLinking/debitCard/DebitCardStack'),
      'DebitCardStack',
    ),
    DebitOCTDetail: lazyScreen(
      () => import('@/modules/bankLinking/debitCard/DebitOCTDetailStack'),
      'DebitOCTDetailStack',
    ),
    FinancialDevices: lazyScreen(
      () => import('@/modules/bankLinking/financialDevices/FinancialDevicesStack'),
      'FinancialDevicesStack',
    ),
    DelinquentLoan: {
      screen: lazyScreen(
        () => import('@/modules/loans/takeover/DelinquentLoanStack'),
        'DelinquentLoanStack',
      ),
      options: FROM_BELOW,
    },
    LoanDetail: lazyScreen(() => import('./LoanDetailStack'), 'LoanDetailStack'),
    CreditBuilderPaymentSuccess: {
      screen: lazyScreen(
        () => import('@/modules/creditBuilder/payment/CreditBuilderPaymentSuccessModal'),
        'CreditBuilderPaymentSuccessModal',
      ),
      options: DIALOG_PAGE,
    },
    CreditBuilderOnboarding: {
      screen: lazyScreen(
        () => import('./CreditBuilderOnboardingStack'),
        'CreditBuilderOnboardingStack',
      ),
      options: ({ route: { params } }) => (isOfferOver(params) ? FROM_BELOW : {}),
    },
    CreditBuilderDetail: lazyScreen(
      () => import('./CreditBuilderDetailStack'),
      'CreditBuilderDetailStack',
    ),
    Card: lazyScreen(() => import('@/modules/debitCard/CardStack'), 'CardStack'),
    BankingSettings: lazyScreen(() => import('./BankingSettingsStack'), 'BankingSettingsStack'),
    CryptoStack,
    Invest: InvestStack,
    CashAdvance: {
      screen: CashAdvanceStack,
      options: FROM_BELOW,
    },
    ...testerScreens,
    BuilderCard: {
      screen: lazyScreen(
        () => import('@/modules/banking/builderCard/BuilderCardStack'),
        'BuilderCardStack',
      ),
      options: FROM_BELOW,
    },
    TamloQR: {
      screen: lazyScreen(() => import('@/modules/tamloQR/TamloQRStack'), 'TamloQRStack'),
      options: FROM_BELOW,
    },
    CardActivation: {
      screen: lazyScreen(() => import('./CardActivationStack'), 'CardActivationStack'),
      options: FROM_BELOW,
    },
    CardSwitcher: {
      screen: lazyScreen(
        () => import('@/modules/cardSwitcher/CardSwitcherStack'),
        'CardSwitcherStack',
      ),
      options: FROM_BELOW,
    },
    ConfirmPermanentCard: {
      screen: lazyScreen(
        () => import('@/modules/debitCard/permanentCard/ConfirmPermanentCardStack'),
        'ConfirmPermanentCardStack',
      ),
      options: FROM_BELOW,
    },
    Wallet: lazyScreen(() => import('@/modules/wallet/WalletStack'), 'WalletStack'),
    SavePocket: lazyScreen(() => import('./SavePocketStack'), 'SavePocketStack'),
    PaycheckAutosave: {
      screen: lazyScreen(
        () => import('@/modules/paycheckAutosave/PaycheckAutosaveStack'),
        'PaycheckAutosaveStack',
      ),
      options: FROM_BELOW,
    },
    ReferAFriend: {
      screen: lazyScreen(
        () => import('@/modules/referAFriend/ReferAFriendStack'),
        'ReferAFriendStack',
      ),
      options: FROM_BELOW,
    },
    CreditCardStack: lazyScreen(
      () => import('@/modules/creditCard/CreditCardStack'),
      'CreditCardStack',
    ),
    CreditCardInAppOnboarding: {
      screen: lazyScreen(
        () => import('@/modules/onboardCreditCard/CreditCardInAppOnboardingStack'),
        'CreditCardInAppOnboardingStack',
      ),
      options: FROM_BELOW,
    },
    CreditCardSettingsStack: lazyScreen(creditCardSettings, 'CreditCardSettingsStack'),
    WalletCreditCardSettingsStack: lazyScreen(creditCardSettings, 'WalletCreditCardSettingsStack'),
    PayLater: lazyScreen(() => import('./PayLaterStack'), 'PayLaterStack'),
    Points: lazyScreen(() => import('@/modules/points/PointsStack'), 'PointsStack'),
    Rewards: lazyScreen(() => import('@/modules/rewards/RewardsStack'), 'RewardsStack'),
    GlobalTransfer: {
      screen: lazyScreen(
        () => import('@/modules/globalTransfer/GlobalTransferStack'),
        'GlobalTransferStack',
      ),
      options: FROM_BELOW,
    },
    Crewline: CrewlineStack,
    Wireless: WirelessStack,
    CustomerSupport: lazyScreen(
      () => import('@/modules/supportChat/phoneAgent/CustomerSupportStack'),
      'CustomerSupportStack',
    ),
    ...transactionScreens,
    MoveMoney: { screen: MoveMoneyStack, options: FROM_BELOW },
  },
  {
    screenOptions: { headerShown: false },
    layout: FetchNextProducts,
  },
);
