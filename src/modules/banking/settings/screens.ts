/*
 * Maps each route of the banking settings stack to a lazily imported screen and to a function that
 * builds its header options. Those functions run with the route at hand, so one screen can serve
 * both as a step within the stack and, with isModal in its params, as a page that closes as a
 * whole. Titles are passed as keys and looked up only when the options are built.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { baseNavigationHeaderOptionsWithCloseButton } from '@/core/header/closeButtonHeaders';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import type { HeaderNavigation } from '@/core/header/leaveScreen';
import { screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface OptionsProps {
  navigation: HeaderNavigation;
  /**
   * Params may be missing altogether, which counts the same as isModal being false.
   */
  route: { params?: { isModal?: boolean } };
}

/** Opened from elsewhere as a page of its own, it is closed with the whole stack. */
export const closableOptions =
  (titleKey: string, analytics?: AnalyticsPair) =>
  ({ navigation, route }: OptionsProps) =>
    screenOptions({
      title: templateTs1(titleKey),
      headerRight: route.params?.isModal
        ? createNavigationCloseButton({ navigation, navigationAction: 'go-to-parent', analytics })
        : undefined,
    });

/**
 * Where closableOptions adds a button on the right, the menu swaps its whole header and hides the
 * back button. Without params the spread gets undefined and adds nothing, leaving just the title;
 * with { isModal: true } it adds presentation, header and headerBackVisible.
 */
const menuOptions = ({ route }: OptionsProps) =>
  screenOptions({
    title: templateTs1('navigationBankingSettingsTitle'),
    ...(route.params?.isModal && {
      presentation: 'containedModal',
      header: baseNavigationHeaderOptionsWithCloseButton,
      headerBackVisible: false,
    }),
  });

/** What customers set about their checking account. */
export const bankingSettingsScreens = {
  BankingSettingsMenu: {
    screen: lazyScreen(() => import('./menu/AccountScreen'), 'AccountScreen'),
    options: menuOptions,
  },
  OverdraftProtection: {
    screen: lazyScreen(
      () => import('./protection/OverdraftProtectionScreen'),
      'OverdraftProtectionScreen',
    ),
    options: closableOptions('navigationProfileOverdraftProtectionTitle'),
  },
  CreditLineBalance: {
    screen: lazyScreen(
      () => import('./creditLine/CreditLineBalanceScreen'),
      'CreditLineBalanceScreen',
    ),
    options: closableOptions('creditLineBalanceTitle'),
  },
  SavingsBackUpOverdraft: {
    screen: lazyScreen(
      () => import('./protection/SavingsBackUpOverdraftScreen'),
      'SavingsBackUpOverdraftScreen',
    ),
    options: closableOptions('navigationProfileSavingsBackUpOverdraftTitle'),
  },
  SavingsBackupOverdraftSettings: {
    screen: lazyScreen(
      () => import('./protection/SavingsBackupOverdraftSettingsScreen'),
      'SavingsBackupOverdraftSettingsScreen',
    ),
    options: closableOptions('savingsBackupOverdraftSettingsScreenTitle', [
      'SavingsBackupOverdraftSettingsCloseScreenButton',
    ]),
  },
  Roundups: {
    screen: lazyScreen(() => import('./roundUps/RoundupsScreen'), 'RoundupsScreen'),
    options: closableOptions('roundupsSettingsScreenTitle'),
  },
};
