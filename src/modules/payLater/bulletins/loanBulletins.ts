import type { IconName } from 'vantu-ui/icons/icons';
import type { usePayLaterBulletinState } from '@/domain/payLater/payLaterStatus';

type LoanFlags = ReturnType<typeof usePayLaterBulletinState>;

export interface LoanBulletin {
  when: keyof LoanFlags;
  /** Its texts stand under this name. */
  name: string;
  icon: IconName;
  action?: 'pay' | 'close';
}

/** Of each group only the first that is true is told. */
const GROUPS: readonly (readonly LoanBulletin[])[] = [
  [
    { when: 'isLoanRefundInProcess', name: 'ReturnInProcess', icon: 'AccountSupport' },
    { when: 'isLoanRefunded', name: 'MerchantRefund', icon: 'AccountSupport', action: 'close' },
    { when: 'isLoanPaused', name: 'PausedLoan', icon: 'AccountSupport' },
  ],
  [
    {
      when: 'isLoanDelinquent',
      name: 'DelinquentLoan',
      icon: 'GenericWarningCircle',
      action: 'pay',
    },
    {
      when: 'isLoanRolledOver',
      name: 'RolledOverLoan',
      icon: 'GenericWarningCircle',
      action: 'pay',
    },
    {
      when: 'isLoanInDebtCollection',
      name: 'InDebtCollectionLoan',
      icon: 'GenericWarningCircle',
      action: 'pay',
    },
  ],
  [{ when: 'isLoanSettledFromHardship', name: 'SettledFromHardshipLoan', icon: 'GenericInfo' }],
];

/** What a loan's page tells above all else. A refund that the customer has read of makes room. */
export const findLoanBulletins = (loan: LoanFlags, isRefundDismissed: boolean): LoanBulletin[] =>
  GROUPS.flatMap(
    (group) =>
      group.find(({ when, action }) => loan[when] && !(action === 'close' && isRefundDismissed)) ??
      [],
  );
