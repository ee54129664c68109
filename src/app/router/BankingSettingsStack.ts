import { makeStack } from '@/core/navigation/makeStack';
import { directDepositOptions } from '@/modules/banking/settings/directDepositOptions';
import type { BankingSettingsRoutes } from '@/modules/banking/settings/routes';
import { bankingSettingsScreens } from '@/modules/banking/settings/screens';
import { directDepositScreens } from '@/modules/directDeposit/screens';
import { getPlusScreens } from '@/modules/plus/screens';

const { AccountNumbers, DirectDeposit, AtomicLanding, DirectDepositSendPDFForm } =
  directDepositScreens;

export const BankingSettingsStack = makeStack<BankingSettingsRoutes>({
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
});
