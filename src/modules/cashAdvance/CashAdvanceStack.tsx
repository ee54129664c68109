import { interstitialOptions } from '@/core/header/interstitialOptions';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CashAdvanceActivityScreen } from './activity/CashAdvanceActivityScreen';
import { CashAdvanceTransactionDetailsScreen } from './details/CashAdvanceTransactionDetailsScreen';
import { CashAdvanceFTUXScreen } from './firstUse/CashAdvanceFTUXScreen';
import { CashAdvancePaymentScreen } from './payment/CashAdvancePaymentScreen';
import { CashAdvanceRequestAmountScreen } from './request/CashAdvanceRequestAmountScreen';
import { CashAdvanceReviewAdvanceRequestScreen } from './request/CashAdvanceReviewAdvanceRequestScreen';
import type { CashAdvanceRoutes } from './routes';
import './strings';

/** Money in advance: from the introduction until it is paid back. */
export const CashAdvanceStack = makeStack<CashAdvanceRoutes>(
  {
    CashAdvanceFTUXScreen: {
      screen: CashAdvanceFTUXScreen,
      options: interstitialOptions('cashAdvanceScreenTitle', 'CashAdvanceFTUXClose'),
    },
    CashAdvanceRequestAmountScreen,
    CashAdvanceReviewAdvanceRequestScreen: {
      screen: CashAdvanceReviewAdvanceRequestScreen,
      options: { title: templateTs1('cashAdvanceReviewTitle') },
    },
    CashAdvanceActivityScreen,
    CashAdvancePaymentScreen: {
      screen: CashAdvancePaymentScreen,
      options: { title: templateTs1('cashAdvancePaymentTitle') },
    },
    CashAdvanceTransactionDetailsScreen: {
      screen: CashAdvanceTransactionDetailsScreen,
      options: { title: templateTs1('cashAdvanceTransactionTitle') },
    },
  },
  { screenOptions: { title: templateTs1('cashAdvanceScreenTitle') } },
);
