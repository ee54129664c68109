import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { Timeline } from 'vantu-ui/molecules/timeline/Timeline';
import type { TimelineItem } from 'vantu-ui/molecules/timeline/TimelineRow';
import { toDetailsParams } from '@/components/transactions/useOpenTransactionDetails';
import { BANKING_TRANSACTION_FETCH_LIMIT } from '@/core/api/constants/generalConstants';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectCreditBuilderPocketTransactionsSnapshot } from '@/domain/banking/pockets/pocketTransactionSelectors';
import { selectUsesTransactionRefreshEndpoint } from '@/domain/bankingUser/bankingFeatureSelectors';
import { useGetUserUserIdFeaturesQuery } from '@/domain/bankingUser/bankingUsersApi';
import { useGetCreditBuilderPocketsPocketIdTransactionsQuery } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { getLoanTransactionIcon, getLoanTransactionSubheader } from './loanTransactionLooks';
import './strings';

const limit = BANKING_TRANSACTION_FETCH_LIMIT;
const TEST_ID = 'pocket-transactions-snapshot';

type Props = {
  /** Nothing is fetched without it. */
  pocketId?: string;
  shouldRefetchOnMount?: boolean;
  emptyPrimaryLabel?: string;
  emptySecondaryLabel?: string;
};

/** All that was paid into a credit builder account, and what came back from it. */
export function CreditBuilderTransactionsSnapshot(props: Props) {
  const {
    pocketId = '',
    shouldRefetchOnMount = false,
    emptyPrimaryLabel,
    emptySecondaryLabel,
  } = props;
  const { rows, isLoading, hasFailed } = useRows(pocketId, shouldRefetchOnMount);
  const open = useOpenRow(pocketId);
  if (hasFailed) {
    return (
      <LoadFailedCard
        title={templateTs1('creditBuilderPaymentActivityFailed')}
        testID={`${TEST_ID}-failed`}
      />
    );
  }
  return (
    <>
      {isLoading ? null : (
        <Text variant="title-xs-regular" color="contentTertiary" margin="s">
          {templateTs1('creditBuilderPaymentActivityTitle')}
        </Text>
      )}
      <Card variant="flat" testID={TEST_ID}>
        {isLoading ? (
          <LoadingRows />
        ) : rows.length > 0 ? (
          <Timeline
            items={rows.map((row) => toTimelineItem(row, open))}
            completeColor="productCreditBuilderPrimary"
            timelineHeight="m"
            testID="credit-builder-payment-activity-timeline"
          />
        ) : (
          <NoActivityCell
            primaryLabel={emptyPrimaryLabel ?? templateTs1('checkingNoActivityL1')}
            secondaryLabel={emptySecondaryLabel ?? templateTs1('checkingNoActivityL2')}
          />
        )}
      </Card>
    </>
  );
}

function useRows(pocketId: string, refetchOnMountOrArgChange: boolean) {
  const userId = useAppSelector(selectUserId);
  useGetUserUserIdFeaturesQuery({ userId }, { skip: !userId });
  const usesRefreshEndpoint = useAppSelector(selectUsesTransactionRefreshEndpoint);
  const isFocused = useIsFocused();
  const list = useGetCreditBuilderPocketsPocketIdTransactionsQuery(
    { pocketId, userId, limit },
    { skip: !pocketId || !isFocused, refetchOnMountOrArgChange },
  );
  const rows = useAppSelector(
    selectCreditBuilderPocketTransactionsSnapshot(userId, pocketId, limit, usesRefreshEndpoint),
  );
  return {
    rows,
    isLoading: list.isLoading,
    hasFailed: list.isError && !list.data,
  };
}

/** Nothing for a deposited check that has no receipt yet. */
function useOpenRow(pocketId: string) {
  const { navigate } = useNavigation();
  return (row: TransactionListTransaction) => {
    if (row.type !== 'PendingRDC') {
      navigate('CreditBuilderTransactionDetails', { ...toDetailsParams(row), pocketId });
    } else if (row.receipt_number) {
      navigate('RdcPendingTransactionDetails', { receiptNumber: row.receipt_number });
    }
  };
}

const toTimelineItem = (
  row: TransactionListTransaction,
  open: (row: TransactionListTransaction) => void,
): TimelineItem => ({
  header: toDateFormatInLocalTimezone(row.date, 'st_month_sn_day_ln_year'),
  subheader: templateTs1(getLoanTransactionSubheader(row.loan_transaction_type), {
    amount: safeToCurrencyFormat({ value: row.amount }),
  }),
  ...getLoanTransactionIcon(row.loan_transaction_type),
  chevron: true,
  onPress: () => open(row),
  testID: 'credit-builder-transactions',
});

function LoadingRows() {
  useComponentTimeTracking({ key: 'Credit Builder Transactions Snapshot' });
  return [0, 1, 2].map((row) => (
    <SmallCell key={row} skeleton testID={`${TEST_ID}-skeleton-${row}`} />
  ));
}

type NoActivityCellProps = { primaryLabel: string; secondaryLabel: string };

const NoActivityCell = ({ primaryLabel, secondaryLabel }: NoActivityCellProps) => (
  <SmallCell
    LeftmostColumn={<VANTUIcon name="GenericHourglass" size="sxl" product="CreditBuilder" />}
    leftColumnPrimaryLabel={primaryLabel}
    leftColumnSecondaryLabel={secondaryLabel}
    chevron={false}
    testID={`${TEST_ID}-no-activity`}
  />
);
