import type { IconName } from 'vantu-ui/icons/icons';
import type { PayLaterLoanWithSchedule } from '@/domain/payLater/endpoints';
import {
  getIsLoanCanceled,
  getIsLoanDelinquent,
  getIsLoanInDebtCollection,
  getIsLoanPaused,
  getIsLoanRefunded,
  getIsLoanRefundInProcess,
  getIsLoanRolledOver,
  getIsLoanSettledFromHardship,
} from '@/domain/payLater/payLaterRules';

interface LoanBulletin {
  isDue: (loan: PayLaterLoanWithSchedule) => boolean;
  /** Its texts stand under this name. */
  name: string;
  icon: IconName;
  action?: 'pay' | 'close';
}

const warning = { icon: 'GenericWarningCircle', action: 'pay' } as const;

/** Of each group only the first that is true is told. */
const GROUPS: readonly (readonly LoanBulletin[])[] = [
  [
    { isDue: getIsLoanCanceled, name: 'CanceledLoan', icon: 'GenericInfo' },
    { isDue: getIsLoanRefundInProcess, name: 'ReturnInProcess', icon: 'AccountSupport' },
    { isDue: getIsLoanRefunded, name: 'MerchantRefund', icon: 'AccountSupport', action: 'close' },
    { isDue: getIsLoanPaused, name: 'PausedLoan', icon: 'AccountSupport' },
  ],
  [
    { isDue: getIsLoanDelinquent, name: 'DelinquentLoan', ...warning },
    { isDue: getIsLoanRolledOver, name: 'RolledOverLoan', ...warning },
    { isDue: getIsLoanInDebtCollection, name: 'InDebtCollectionLoan', ...warning },
  ],
  [{ isDue: getIsLoanSettledFromHardship, name: 'SettledFromHardshipLoan', icon: 'GenericInfo' }],
];

/** What a loan's page tells above all else. A refund that the customer has read of makes room. */
export const findLoanBulletins = (loan: PayLaterLoanWithSchedule, isRefundDismissed: boolean) =>
  GROUPS.flatMap(
    (group) =>
      group.find(
        ({ isDue, action }) => isDue(loan) && !(action === 'close' && isRefundDismissed),
      ) ?? [],
  );
