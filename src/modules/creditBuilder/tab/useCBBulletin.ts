import { useNavigation } from '@react-navigation/native';
import type { IconName } from 'vantu-ui/icons/icons';
import { safeToCurrencyFormat, toCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getAutoPayDueInDaysFormat } from '@/domain/creditBuilder/creditBuilderDueDates';
import {
  selectCreditBuilderNextPaymentAmount,
  selectInactiveCreditBuilderPocketsWithFailedPayout,
  selectInactiveCreditBuilderPocketsWithoutPayout,
  useDefaultCreditBuilderPocket,
} from '@/domain/creditBuilder/creditBuilderSelectors';
import {
  useCreditBuilderAutoPaySummary,
  useCreditBuilderStatus,
} from '@/domain/creditBuilder/useCreditBuilderStatus';
import { usePaymentsByHand } from '@/domain/creditBuilder/usePaymentsByHand';
import { closingOf } from '../closed/closingOf';
import { useSavingsNews } from '../closed/useSavingsNews';
import { useCreditBuilderRepaymentSheet } from '../payment/useCreditBuilderRepayment';
import './strings';

type CBBulletin = {
  name: string;
  header: string;
  subheader: string;
  icon: IconName;
  buttonText?: string;
  onPress?: () => void;
};

/** An account that is so long overdue is closed. */
const DAYS_UNTIL_CLOSED = 10;

/** The one thing that matters most about the account, if any does. */
export function useCBBulletin(): CBBulletin | undefined {
  const { pocketIds, pocket } = useDefaultCreditBuilderPocket();
  const pocketId = pocket?.pocket_id ?? '';
  const status = useCreditBuilderStatus();
  const autopay = useCreditBuilderAutoPaySummary();
  const amount = useAppSelector(selectCreditBuilderNextPaymentAmount(pocketIds, pocketId));
  const [failed] = useAppSelector(selectInactiveCreditBuilderPocketsWithFailedPayout(pocketIds));
  const [waiting] = useAppSelector(selectInactiveCreditBuilderPocketsWithoutPayout(pocketIds));
  const { onItsWay } = usePaymentsByHand(pocketId);
  const savingsNews = useSavingsNews(pocket);
  const openCancellation = useOpenCancellation();
  const choosePayout = useChoosePayout();
  const { openCreditBuilderRepaymentSheet } = useCreditBuilderRepaymentSheet();
  if (!pocket) return undefined;

  const { is_admin_fee_processed, payout_status } = pocket.credit_builder_loan_terms ?? {};
  const fee = pocket.credit_builder_payment_summary?.admin_fee_due ?? 0;
  const days = status.duePaymentOffsetDays ?? 0;
  const withoutPayout = payout_status === 'FAILED' ? pocket : failed;
  // Once they are sent, the page says so beside the amount.
  const tellsOfSavings =
    savingsNews && payout_status !== 'COMPLETED' && closingOf(status.cancelReason) !== 'by law';
  const isOpen = pocket.credit_builder_loan_terms?.loan_status === 'ACTIVE';
  // The button that helps with these two stands below the page.
  if (status.isPaymentOverdue) {
    const daysLeft = DAYS_UNTIL_CLOSED - days;
    return {
      name: 'overdue',
      icon: 'GenericWarningTriangle',
      header: templateTs1('creditBuilderOverdueBulletinTitle', {
        amount: toCurrencyFormat(amount),
      }),
      subheader:
        daysLeft > 1
          ? templateTs1('creditBuilderOverdueBulletinText', { days: String(daysLeft) })
          : templateTs1('creditBuilderOverdueLastDayBulletinText'),
    };
  }
  if (autopay.isAutoPayAtRisk) {
    return {
      name: 'at-risk',
      icon: 'GenericWarningTriangle',
      header: templateTs1('creditBuilderAtRiskBulletinTitle', {
        account: autopay.autoPayAccountName,
      }),
      subheader: templateTs1('creditBuilderAtRiskBulletinText', {
        amount: safeToCurrencyFormat({ value: autopay.autoPayAmount }),
        dueInDays: getAutoPayDueInDaysFormat(days),
      }),
    };
  }
  if (isOpen && onItsWay > 0 && amount === 0) {
    return {
      name: 'on-its-way',
      icon: 'GenericHourglass',
      header: templateTs1('creditBuilderOnItsWayBulletinTitle', {
        amount: toCurrencyFormat(onItsWay),
      }),
      subheader: templateTs1('creditBuilderOnItsWayBulletinText'),
    };
  }
  if (withoutPayout) {
    return {
      ...textsOf('PayoutFailed'),
      name: 'payout-failed',
      icon: 'GenericWarningTriangle',
      onPress: () => choosePayout(withoutPayout.pocket_id),
    };
  }
  if (status.isCreditBuilderCanceled) {
    return {
      ...textsOf('Cancelled'),
      ...(tellsOfSavings && { subheader: savingsNews }),
      name: 'canceled',
      icon: 'GenericInfo',
      onPress: () => openCancellation(pocketId, status.cancelReason),
    };
  }
  if (waiting) {
    return {
      ...textsOf('Payout'),
      name: 'payout',
      icon: 'GenericHourglass',
      onPress: () => choosePayout(waiting.pocket_id),
    };
  }
  if (is_admin_fee_processed && fee > 0) {
    return {
      name: 'fee',
      icon: 'GenericFee',
      header: templateTs1('creditBuilderFeeBulletinTitle', { amount: toCurrencyFormat(fee) }),
      subheader: templateTs1('creditBuilderFeeBulletinText'),
      buttonText: templateTs1('payNow'),
      onPress: openCreditBuilderRepaymentSheet,
    };
  }
  return undefined;
}

const textsOf = (kind: 'PayoutFailed' | 'Cancelled' | 'Payout') => ({
  header: templateTs1(`creditBuilder${kind}BulletinTitle`),
  subheader: templateTs1(`creditBuilder${kind}BulletinText`),
  buttonText: templateTs1(`creditBuilder${kind}BulletinButton`),
});

function useChoosePayout() {
  const { navigate } = useNavigation();
  return (pocketId: string) =>
    navigate('CreditBuilderDetail', { screen: 'CreditBuilderPayoutMethod', params: { pocketId } });
}

/** Leads to what is said of the reason for which an account was closed. */
function useOpenCancellation() {
  const { navigate } = useNavigation();
  return (pocketId: string, reason?: string) => {
    const closing = closingOf(reason);
    if (closing === 'unpaid') {
      const params = { pocketId };
      navigate('CreditBuilderDetail', { screen: 'CreditBuilderAutoCancelled', params });
    } else if (closing === 'by law') {
      const description = templateTs1('creditBuilderBankruptcyDeceasedDescription');
      navigate('CreditBuilderDetail', {
        screen: 'CreditBuilderBKDeceasedCancelled',
        params: { description },
      });
    } else {
      navigate('CreditBuilderDetail', { screen: 'CreditBuilderManualCancelled' });
    }
  };
}
