import { selectCreditCardEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetCreditCardAccountQuery } from './creditCardApi';
import type { CreditCardAccount, CreditCardUserFeature } from './endpoints';

export const useCreditCardAccountId = () => useAppSelector(selectCreditCardEnrollmentId);

const summaryOf = (account?: CreditCardAccount) => ({
  totalBalance: account?.total_balance,
  availableCredit: account?.available_credit,
  paymentDueDate: account?.statement?.due_date,
  statementBalance: account?.statement?.statement_balance,
  minimumDue: account?.statement?.minimum_due,
  creditLimit: account?.credit_limit,
  pendingTransactions: account?.pending_transactions,
});

/** Pages about what is owed ask anew when they open. */
export function useCreditCardAccount(options?: { refetchOnMountOrArgChange: boolean }) {
  const accountId = useCreditCardAccountId();
  const { data, ...query } = useGetCreditCardAccountQuery(
    { account_id: accountId ?? '' },
    { ...options, skip: !accountId },
  );
  const account = data?.account;
  return {
    ...query,
    account,
    summary: summaryOf(account),
    autopayEnabled: account?.is_autopay_enrolled,
    cardType: account?.card_type,
    isCashRewards: account?.card_type === 'CASH_REWARDS',
    approvedCreditLimit: account?.approved_credit_limit,
    isGrovanePlus: account?.is_grovane_plus,
    hasLinkedGrovaneAccount: account?.has_linked_grovane_account,
    ccAccountId: account?.cc_account_id,
  };
}

/** What the customer may do with the card account; `feature` answers for the key that is given. */
export function useCreditCardUserFeatures(key?: CreditCardUserFeature) {
  const { account, ...others } = useCreditCardAccount();
  const userFeatures = account?.user_features;
  return { ...others, userFeatures, feature: key !== undefined && Boolean(userFeatures?.[key]) };
}
