import type { NavigatorScreenParams } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { closeButtonHeader } from '@/core/header/closeButtonHeaders';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { AppReviewRoutes } from '@/modules/appReview/routes';
import type { BuilderCardStackRoutes } from '@/modules/banking/builderCard/routes';
import type { BankingSettingsStackRoutes } from '@/modules/banking/settings/routes';
import type { BankLinkingRoutes } from '@/modules/bankLinking/routes';
import type { CashAdvanceStackRoutes } from '@/modules/cashAdvance/routes';
import type { GraduationRoutes } from '@/modules/creditBuilder/graduation/routes';
import type { CreditCardStackRoutes } from '@/modules/creditCard/routes';
import type { CardStackRoutes } from '@/modules/debitCard/routes';
import '@/modules/creditCard/screens';
import type { CreditCardWelcomeRoutes } from '@/modules/creditCard/welcome/routes';
import type { CreditCardInAppOnboardingStackRoutes } from '@/modules/onboardCreditCard/routes';
import '@/modules/onboardCreditCard/screens';
import type { CreditCardSettingsStackRoutes } from '@/modules/creditCard/settings/routes';
import type { CrewlineStackRoutes } from '@/modules/crewline/routes';
import type { CrossSellStackRoutes } from '@/modules/crossSell/routes';
import '@/modules/crossSell/screens';
import type { DebitCardRoutes } from '@/modules/bankLinking/debitCard/routes';
import type { LoanDetailStackRoutes } from '@/modules/loans/routes';
import type { DelinquentLoanRoutes } from '@/modules/loans/takeover/routes';
import type { MoveMoneyRoutes } from '@/modules/moneyMovement/routes';
import type { InAppOnboardBankingStackRoutes } from '@/modules/onboardBanking/routes';
import type { OnboardingStackRoutes } from '@/modules/onboarding/routes';
import type { PaycheckAutosaveStackRoutes } from '@/modules/paycheckAutosave/routes';
import type { PayLaterStackRoutes } from '@/modules/payLater/routes';
import type { PlusRoutes } from '@/modules/plus/routes';
import type { ReferAFriendStackRoutes } from '@/modules/referAFriend/routes';
import type { SavePocketStackRoutes } from '@/modules/savePocket/routes';
import type { AccountRecoveryStackRoutes } from '@/modules/signIn/recovery/routes';
import type { TamloQRRoutes } from '@/modules/tamloQR/routes';
import type { TransactionsRoutes } from '@/modules/transactions/routes';
import { transactionScreens } from '@/modules/transactions/transactionScreens';
import type { WalletStackRoutes } from '@/modules/wallet/routes';
import '@/modules/wallet/screens';
import { checklistScreenOptions } from '@/tabs/home/checklist/checklistScreenOptions';
import type { ActivationChecklistRoutes } from '@/tabs/home/checklist/routes';
import type { SignUpRoutes } from '@/tabs/home/signUp/routes';
import { LandingTabs } from '@/tabs/landing/LandingTabs';
import type { LandingRoutes } from '@/tabs/landing/routes';
import type { ProfileRoutes } from '@/tabs/profile/routes';
import './cardScreens';
import './loanScreens';
import { MoveMoneyStack } from './MoveMoneyStack';
import { type NewCardRoutes, newCardScreens } from './newCardScreens';
import './payLaterScreens';
import './savePocketScreens';

export { preloadHome } from '@/tabs/home/page/HomeSections';

type AppRoutes = LandingRoutes &
  ActivationChecklistRoutes &
  AppReviewRoutes &
  BankLinkingRoutes &
  BankingSettingsStackRoutes &
  BuilderCardStackRoutes &
  CardStackRoutes &
  CashAdvanceStackRoutes &
  CreditCardInAppOnboardingStackRoutes &
  CreditCardSettingsStackRoutes &
  CreditCardStackRoutes &
  CreditCardWelcomeRoutes &
  CrewlineStackRoutes &
  CrossSellStackRoutes &
  DelinquentLoanRoutes &
  GraduationRoutes &
  InAppOnboardBankingStackRoutes &
  LoanDetailStackRoutes &
  NewCardRoutes &
  OnboardingStackRoutes &
  PaycheckAutosaveStackRoutes &
  PayLaterStackRoutes &
  ReferAFriendStackRoutes &
  SavePocketStackRoutes &
  SignUpRoutes &
  PlusRoutes &
  TamloQRRoutes &
  TransactionsRoutes &
  WalletStackRoutes &
  AccountRecoveryStackRoutes & {
    DebitCard: NavigatorScreenParams<DebitCardRoutes> | undefined;
    Profile: NavigatorScreenParams<ProfileRoutes> | undefined;
    MoveMoney: NavigatorScreenParams<MoveMoneyRoutes> | undefined;
  };

const Stack = createNativeStackNavigator<AppRoutes>();

const ProfileAccountStack = lazyScreen(() =>
  import('@/tabs/profile/ProfileAccountStack').then((module) => module.ProfileAccountStack),
);

const ActivationChecklist = lazyScreen(() =>
  import('@/tabs/home/checklist/AccountActivationChecklistScreen').then(
    (module) => module.AccountActivationChecklistScreen,
  ),
);

const ActivationCheckListAddCard = lazyScreen(() =>
  import('@/tabs/home/checklist/ActivationCheckListAddCardStack').then(
    (module) => module.ActivationCheckListAddCardStack,
  ),
);

const AppReviewDialog = lazyScreen(() =>
  import('@/modules/appReview/AppReviewDialog').then((module) => module.AppReviewDialog),
);

const PlusUnlocked = lazyScreen(() =>
  import('@/modules/plus/PlusUnlockedInterstitial').then(
    (module) => module.PlusUnlockedInterstitial,
  ),
);

const AccountRecovery = lazyScreen(() =>
  import('@/modules/signIn/recovery/AccountRecoveryStack').then(
    (module) => module.AccountRecoveryStack,
  ),
);

const Plaid = lazyScreen(() =>
  import('@/modules/bankLinking/PlaidScreen').then((module) => module.PlaidScreen),
);

const DebitCardStack = lazyScreen(() =>
  import('@/modules/bankLinking/debitCard/DebitCardStack').then((module) => module.DebitCardStack),
);

const FinancialDevicesStack = lazyScreen(() =>
  import('@/modules/bankLinking/financialDevices/FinancialDevicesStack').then(
    (module) => module.FinancialDevicesStack,
  ),
);

const CardStack = lazyScreen(() => import('./CardStack').then((module) => module.CardStack));

const BankingSettingsStack = lazyScreen(() =>
  import('./BankingSettingsStack').then((module) => module.BankingSettingsStack),
);

const CashAdvanceStack = lazyScreen(() =>
  import('@/modules/cashAdvance/CashAdvanceStack').then((module) => module.CashAdvanceStack),
);

const BuilderCardStack = lazyScreen(() =>
  import('@/modules/banking/builderCard/BuilderCardStack').then(
    (module) => module.BuilderCardStack,
  ),
);

const TamloQRStack = lazyScreen(() =>
  import('@/modules/tamloQR/TamloQRStack').then((module) => module.TamloQRStack),
);

const WalletStack = lazyScreen(() =>
  import('@/modules/wallet/WalletStack').then((module) => module.WalletStack),
);

const DelinquentLoanStack = lazyScreen(() =>
  import('@/modules/loans/takeover/DelinquentLoanStack').then(
    (module) => module.DelinquentLoanStack,
  ),
);

const LoanDetailStack = lazyScreen(() =>
  import('./LoanDetailStack').then((module) => module.LoanDetailStack),
);

const CreditCardStack = lazyScreen(() =>
  import('@/modules/creditCard/CreditCardStack').then((module) => module.CreditCardStack),
);

const CreditCardInAppOnboardingStack = lazyScreen(() =>
  import('@/modules/onboardCreditCard/CreditCardInAppOnboardingStack').then(
    (module) => module.CreditCardInAppOnboardingStack,
  ),
);

const creditCardSettings = () => import('@/modules/creditCard/settings/CreditCardSettingsStack');
const CreditCardSettingsStack = lazyScreen(
  async () => (await creditCardSettings()).CreditCardSettingsStack,
);
const WalletCreditCardSettingsStack = lazyScreen(
  async () => (await creditCardSettings()).WalletCreditCardSettingsStack,
);

const SavePocketStack = lazyScreen(() =>
  import('./SavePocketStack').then((module) => module.SavePocketStack),
);

const PaycheckAutosaveStack = lazyScreen(() =>
  import('@/modules/paycheckAutosave/PaycheckAutosaveStack').then(
    (module) => module.PaycheckAutosaveStack,
  ),
);

const PayLaterStack = lazyScreen(() =>
  import('./PayLaterStack').then((module) => module.PayLaterStack),
);

const ReferAFriendStack = lazyScreen(() =>
  import('@/modules/referAFriend/ReferAFriendStack').then((module) => module.ReferAFriendStack),
);

const CreditCardWelcome = lazyScreen(() =>
  import('@/modules/creditCard/welcome/CreditCardWelcomeFTUXScreen').then(
    (module) => module.CreditCardWelcomeFTUXScreen,
  ),
);

const GrovanePlus = lazyScreen(() =>
  import('@/modules/creditCard/welcome/CreditCardGRVPlusInterstitialScreen').then(
    (module) => module.CreditCardGRVPlusInterstitialScreen,
  ),
);

const Graduation = lazyScreen(() =>
  import('@/modules/creditBuilder/graduation/CreditBuilderGraduationInterstitialScreen').then(
    (module) => module.CreditBuilderGraduationInterstitialScreen,
  ),
);

const CheckingSavingSignUp = lazyScreen(() =>
  import('@/tabs/home/signUp/CheckingSavingSignUp').then((module) => module.CheckingSavingSignUp),
);

const OnboardingStack = lazyScreen(() =>
  import('./onboardingStacks').then((module) => module.OnboardingStack),
);

const CrewlineStack = lazyScreen(() =>
  import('@/modules/crewline/CrewlineStack').then((module) => module.CrewlineStack),
);

const CrossSellStack = lazyScreen(() =>
  import('@/modules/crossSell/CrossSellStack').then((module) => module.CrossSellStack),
);

const InAppOnboardBankingStack = lazyScreen(() =>
  import('@/modules/onboardBanking/inApp/InAppOnboardBankingStack').then(
    (module) => module.InAppOnboardBankingStack,
  ),
);

const ExitSpeedbumpModal = lazyScreen(() =>
  import('./onboardingStacks').then((module) => module.ExitSpeedbumpModal),
);

const INTERSTITIAL = {
  headerShown: true,
  header: closeButtonHeader,
  animation: 'slide_from_bottom',
} as const;

/** The signed-in app: the main tabs, and what opens over them. */
export const AppStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, orientation: 'portrait' }}>
    <Stack.Screen name="Landing" component={LandingTabs} />
    <Stack.Screen name="Profile" component={ProfileAccountStack} />
    <Stack.Screen
      name="AccountActivationChecklist"
      component={ActivationChecklist}
      options={checklistScreenOptions}
    />
    <Stack.Screen name="ActivationCheckListAddCard" component={ActivationCheckListAddCard} />
    <Stack.Screen name="InAppOnboarding" component={OnboardingStack} />
    <Stack.Screen name="InAppOnboardBanking" component={InAppOnboardBankingStack} />
    <Stack.Screen
      name="CrossSell"
      component={CrossSellStack}
      options={{ animation: 'slide_from_bottom' }}
    />
    <Stack.Group screenOptions={{ presentation: 'transparentModal', animation: 'none' }}>
      <Stack.Screen name="AppReviewDialog" component={AppReviewDialog} />
      <Stack.Screen name="ExitSpeedbumpModal" component={ExitSpeedbumpModal} />
    </Stack.Group>
    <Stack.Group screenOptions={INTERSTITIAL}>
      <Stack.Screen name="PlusUnlockedInterstitial" component={PlusUnlocked} />
      <Stack.Screen name="CreditCardWelcomeFTUX" component={CreditCardWelcome} />
      <Stack.Screen name="CreditCardGRVPlusInterstitial" component={GrovanePlus} />
      <Stack.Screen name="CreditBuilderGraduationInterstitial" component={Graduation} />
      <Stack.Screen name="CheckingSavingSignUp" component={CheckingSavingSignUp} />
    </Stack.Group>
    <Stack.Screen name="AccountRecovery" component={AccountRecovery} />
    <Stack.Screen name="Plaid" component={Plaid} />
    <Stack.Screen name="DebitCard" component={DebitCardStack} />
    <Stack.Screen name="FinancialDevices" component={FinancialDevicesStack} />
    <Stack.Screen
      name="DelinquentLoan"
      component={DelinquentLoanStack}
      options={{ animation: 'slide_from_bottom' }}
    />
    <Stack.Screen name="LoanDetail" component={LoanDetailStack} />
    <Stack.Screen name="Card" component={CardStack} />
    <Stack.Screen name="BankingSettings" component={BankingSettingsStack} />
    <Stack.Screen
      name="CashAdvance"
      component={CashAdvanceStack}
      options={{ animation: 'slide_from_bottom' }}
    />
    <Stack.Screen
      name="BuilderCard"
      component={BuilderCardStack}
      options={{ animation: 'slide_from_bottom' }}
    />
    <Stack.Screen
      name="TamloQR"
      component={TamloQRStack}
      options={{ animation: 'slide_from_bottom' }}
    />
    {newCardScreens}
    <Stack.Screen name="Wallet" component={WalletStack} />
    <Stack.Screen name="SavePocket" component={SavePocketStack} />
    <Stack.Screen
      name="PaycheckAutosave"
      component={PaycheckAutosaveStack}
      options={{ animation: 'slide_from_bottom' }}
    />
    <Stack.Screen
      name="ReferAFriend"
      component={ReferAFriendStack}
      options={{ animation: 'slide_from_bottom' }}
    />
    <Stack.Screen name="CreditCardStack" component={CreditCardStack} />
    <Stack.Screen
      name="CreditCardInAppOnboarding"
      component={CreditCardInAppOnboardingStack}
      options={{ animation: 'slide_from_bottom' }}
    />
    <Stack.Screen name="CreditCardSettingsStack" component={CreditCardSettingsStack} />
    <Stack.Screen name="WalletCreditCardSettingsStack" component={WalletCreditCardSettingsStack} />
    <Stack.Screen name="PayLater" component={PayLaterStack} />
    <Stack.Screen name="Crewline" component={CrewlineStack} />
    {transactionScreens}
    <Stack.Screen
      name="MoveMoney"
      component={MoveMoneyStack}
      options={{ animation: 'slide_from_bottom' }}
    />
  </Stack.Navigator>
);
