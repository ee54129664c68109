import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { directDepositOptions } from '@/modules/banking/settings/directDepositOptions';
import { bankingSettingsScreens } from '@/modules/banking/settings/screens';
import { directDepositScreens } from '@/modules/directDeposit/screens';
import { getPlusScreens } from '@/modules/plus/screens';

const { AccountNumbers, DirectDeposit, AtomicLanding, DirectDepositSendPDFForm } =
  directDepositScreens;

export const BankingSettingsStack = createNativeStackNavigator({
  screenOptions: { header: baseNavigationHeaderOptions, orientation: 'portrait', title: ' ' },
  screens: {
    ...bankingSettingsScreens,
    ...getPlusScreens,
    ...directDepositScreens,
    AccountNumbers: { ...AccountNumbers, options: directDepositOptions.AccountNumbers },
    DirectDeposit: { ...DirectDeposit, options: directDepositOptions.DirectDeposit },
    AtomicLanding: { ...AtomicLanding, options: directDepositOptions.AtomicLanding },
    DirectDepositSendPDFForm: {
      ...DirectDepositSendPDFForm,
      options: directDepositOptions.DirectDepositSendPDFForm,
    },
  },
}).getComponent();
