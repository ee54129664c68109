import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { DirectDepositRoutes } from '@/modules/directDeposit/routes';
import type { GetPlusRoutes } from '@/modules/plus/routes';

/** Opened from elsewhere as a page of its own, which is closed as a whole. */
type Modal = { isModal?: boolean } | undefined;

export type BankingSettingsRoutes = {
  BankingSettingsMenu: Modal;
  OverdraftProtection: Modal;
  CreditLineBalance: Modal;
  SavingsBackUpOverdraft: Modal;
  SavingsBackupOverdraftSettings: Modal;
  Roundups: Modal;
} & GetPlusRoutes &
  Omit<DirectDepositRoutes, 'AccountNumbers'> & { AccountNumbers: Modal };

/** For the screens of the stack, to open each other. */
export type BankingSettingsNavigation = NativeStackNavigationProp<BankingSettingsRoutes>;

export type BankingSettingsStackRoutes = {
  BankingSettings: NavigatorScreenParams<BankingSettingsRoutes> | undefined;
};
