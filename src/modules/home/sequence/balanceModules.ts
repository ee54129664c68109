import type { ComponentType } from 'react';
import type { uiModuleSequence } from '@/core/sequencer/uiModuleSequence';
import { CreditCardWelcome } from '../interstitials/CreditCardWelcome';
import { ShareableBoost } from '../interstitials/ShareableBoost';
import { CashPlusOffer } from './cashPlus/CashPlusOffer';
import { DelinquentLoanAlert } from './delinquentLoan/DelinquentLoanAlert';
import { DirectDepositOffer } from './directDeposit/DirectDepositOffer';
import { HomePopovers } from './popovers/HomePopovers';
import { PostOnboardingOffer } from './postOnboarding/PostOnboardingOffer';
import { EarningsToasts } from './toasts/EarningsToasts';

export type BalanceModule = (typeof uiModuleSequence)['Balance'][number];

/**
 * Who may interrupt the customer on the home screen. Each hands its turn on by itself, once it has
 * shown or finds nothing to show.
 */
export const BALANCE_MODULES: Partial<Record<BalanceModule, ComponentType>> = {
  'delinquent-loan-alert': DelinquentLoanAlert,
  'cross-sell-interstitial': DirectDepositOffer,
  'vantu-cash-plus-interstitial': CashPlusOffer,
  'post-onboarding-cross-sell-interstitial': PostOnboardingOffer,
  'credit-card-interstitial': CreditCardWelcome,
  popovers: HomePopovers,
  'rewards-interstitial': ShareableBoost,
  'cashback-toasts': EarningsToasts,
};
