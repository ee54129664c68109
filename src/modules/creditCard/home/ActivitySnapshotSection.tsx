import { ActivitySnapshot } from '@/components/transactions/ActivitySnapshot';
import type { NullStateIcon } from '@/components/transactions/NoTransactionsCard';
import { useLoadFailedText } from '@/core/layout/useLoadFailedText';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCreditCardTransactionsQuery } from '@/domain/creditCard/creditCardApi';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import {
  useCreditCardAccountId,
  useCreditCardUserFeatures,
} from '@/domain/creditCard/useCreditCardAccount';
import { CreditCardTransactionCell } from '../activity/CreditCardTransactionCell';
import '@/core/layout/strings';
import '@/domain/transactions/strings';
import '../activity/titles';
import './strings';

/** What the card can be used for. */
const EMPTY_STATE_ICONS: NullStateIcon[] = [
  { name: 'TransactionEntertainment', iconColor: 'pinkDark', backgroundColor: 'pink' },
  { name: 'TransactionFood', iconColor: 'orangeDark', backgroundColor: 'orange' },
  { name: 'TransactionShopping', iconColor: 'yellowDark', backgroundColor: 'yellow' },
  { name: 'TransactionAutoTransport', iconColor: 'purpleDark', backgroundColor: 'purple' },
  { name: 'TransactionHealth', iconColor: 'limeDark', backgroundColor: 'lime' },
  { name: 'TransactionServices', iconColor: 'slateDark', backgroundColor: 'slate' },
];

interface ActivitySnapshotSectionProps {
  onTransactionPress: (transaction: CreditCardTransaction) => void;
  showAll?: () => void;
  testID: string;
}

/** The latest purchases and payments. */
export function ActivitySnapshotSection(props: ActivitySnapshotSectionProps) {
  const { onTransactionPress, showAll, testID } = props;
  const { data, hasMoreItems, isLoading, isError, refetch } = useTransactionsActivitySnapshot();
  const hasFailed = isError && data.length === 0;
  const empty = hasFailed ? 'Error' : 'Empty';
  const failedText = useLoadFailedText();
  const link = hasFailed
    ? { titleLink: templateTs1('loadFailedRetry'), onTitleLinkPress: refetch }
    : hasMoreItems && showAll
      ? { titleLink: templateTs1('transactionsListAllButton'), onTitleLinkPress: showAll }
      : undefined;
  return (
    <ActivitySnapshot
      title={data.length > 0 || hasFailed ? templateTs1('activity') : undefined}
      {...link}
      titleLinkAnalytics={[hasFailed ? 'CreditCardActivityRetry' : 'CreditCardActivityAll']}
      items={data}
      keyExtractor={({ transaction_id }) => transaction_id}
      renderItem={(transaction, { showBottomBorder }) => (
        <CreditCardTransactionCell
          transaction={transaction}
          onPress={() => onTransactionPress(transaction)}
          borderBottom={showBottomBorder}
          testID={`${testID}-${transaction.transaction_id}`}
        />
      )}
      isLoading={isLoading}
      emptyPrimaryLabel={templateTs1(`creditCardBalanceActivity${empty}Primary`)}
      emptySecondaryLabel={
        hasFailed ? failedText : templateTs1('creditCardBalanceActivityEmptySecondary')
      }
      emptyStateIcons={EMPTY_STATE_ICONS}
      product="CreditCard"
      testID={testID}
    />
  );
}

const LIMIT = 3;

/** The latest that went over the card; nothing is asked for where the customer may not see it. */
function useTransactionsActivitySnapshot() {
  const accountId = useCreditCardAccountId();
  const { feature: canView } = useCreditCardUserFeatures('can_view_cc_transactions');
  const { data, isError, isFetching, refetch } = useGetCreditCardTransactionsQuery(
    { account_id: accountId ?? '' },
    { skip: !accountId || !canView, refetchOnMountOrArgChange: true },
  );
  const transactions = data?.transactions ?? [];
  return {
    data: transactions.slice(0, LIMIT),
    hasMoreItems: transactions.length > LIMIT,
    isLoading: isFetching && !data,
    isError,
    refetch,
  };
}
