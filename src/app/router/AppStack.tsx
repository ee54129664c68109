import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { closeButtonHeader } from '@/core/header/closeButtonHeaders';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import '@/modules/creditCard/screens';
import '@/modules/onboardCreditCard/screens';
import '@/modules/crossSell/screens';
import { transactionScreens } from '@/modules/transactions/transactionScreens';
import '@/modules/wallet/screens';
import { checklistScreenOptions } from '@/tabs/home/checklist/checklistScreenOptions';
import { LandingTabs } from '@/tabs/landing/LandingTabs';
import './cardScreens';
import './loanScreens';
import { MoveMoneyStack } from './MoveMoneyStack';
import { newCardScreens } from './newCardScreens';
import './payLaterScreens';
import type { AppRoutes } from './routes';
import './savePocketScreens';

export { preloadHome } from '@/tabs/home/page/HomeSections';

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
